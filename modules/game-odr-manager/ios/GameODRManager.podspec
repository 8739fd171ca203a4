Pod::Spec.new do |s|
  s.name           = 'GameODRManager'
  s.version        = '1.0.0'
  s.summary        = "Fetches the games' packages from the app's store"
  s.author         = 'Velmora'
  s.homepage       = 'https://velmora.example'
  s.license        = { type: 'Proprietary', text: 'All rights reserved' }
  s.platforms      = { ios: '16.4' }
  s.swift_version  = '5.9'
  s.source         = { path: '.' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files   = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
