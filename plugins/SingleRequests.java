import android.content.Context;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.File;
import java.io.IOException;
import okhttp3.Cache;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * Sends each request with a body only once. By default, OkHttp repeats it if the connection breaks before the response:
 * the server may then make a purchase twice.
 */
public final class SingleRequests implements Interceptor {
  /** In bytes. Pictures use this cache, too, and must not push out the translations. */
  private static final long CACHE_SIZE = 50 * 1024 * 1024;

  /** Must be called before React Native creates its HTTP clients. */
  public static void install(Context context) {
    // Shared by all clients: OkHttp allows only one cache per folder.
    Cache cache = new Cache(new File(context.getCacheDir(), "http-cache"), CACHE_SIZE);
    OkHttpClientProvider.setOkHttpClientFactory(
        () -> OkHttpClientProvider.createClientBuilder().cache(cache).addInterceptor(new SingleRequests()).build());
  }

  @Override
  public Response intercept(Chain chain) throws IOException {
    Request request = chain.request();
    RequestBody body = request.body();
    if (body == null) return chain.proceed(request);
    return chain.proceed(request.newBuilder().method(request.method(), new OneShotBody(body)).build());
  }

  private static final class OneShotBody extends RequestBody {
    private final RequestBody body;

    OneShotBody(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
