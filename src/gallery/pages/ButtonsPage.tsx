/*
 * Shows each kind of button in its normal, active and disabled state, then sizes, busy buttons and
 * buttons built from parts.
 */
import { Section } from '@/gallery/Section';
import { Button, ButtonBox, ButtonIcon, type ButtonKind, ButtonText } from '@/ui/button';
import { Icon } from '@/ui/icon';

/**
 * Written out by hand: the type rejects an unknown kind, but doesn't demand that a new one be
 * added here. Each entry is also a React key, so none may occur twice.
 */
const kinds: ButtonKind[] = ['primary1', 'primary2', 'secondary1', 'secondary2', 'link', 'icon-text', 'action'];

const texts = { gifts: 'Gifts', promotions: 'My Promotions' };

/**
 * Makes a new promise on each press, which resolves after 3 s. `onPress` returns it, so the button
 * can tell how long to stay busy; a handler that dropped it would show nothing.
 */
const wait = () => new Promise<void>((resolve) => setTimeout(resolve, 3000));

export function ButtonsPage() {
  return (
    <>
      {kinds.map((kind) => (
        <Section key={kind} title={kind} row>
          <Button kind={kind} size="s" text={kind} />
          <Button kind={kind} size="s" text="Active" active />
          <Button kind={kind} size="s" text="Disabled" disabled />
        </Section>
      ))}
      <Section title="Sizes">
        <Button kind="primary1" size="l" text="Deposit now" />
        <Button kind="primary2" text="Claim your bonus and read all that there is to know about its conditions" />
      </Section>
      <Section title="Busy while its promise is pending" row>
        <Button text="Save Changes" onPress={wait} />
        <ButtonBox accessibilityLabel="save" onPress={wait}>
          <Icon name="checkmark" color="success-500" size={20} />
        </ButtonBox>
      </Section>
      <Section title="Parts" row>
        <Button kind="action" active>
          <ButtonIcon name="promo" />
          <ButtonText>{texts.gifts}</ButtonText>
        </Button>
        <Button kind="action">
          <ButtonIcon name="my-promotions" />
          <ButtonText>{texts.promotions}</ButtonText>
        </Button>
        <ButtonBox accessibilityLabel="close">
          <Icon name="close" color="primary-1-300" size={20} />
        </ButtonBox>
      </Section>
    </>
  );
}
