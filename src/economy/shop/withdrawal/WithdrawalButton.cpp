/*
 * Shows or hides the button, and loads the address of the terms in the background.
 */
#include "economy/shop/withdrawal/WithdrawalButton.h"

#include "app/sound/AppSound.h"
#include "economy/shop/withdrawal/WithdrawalUI.h"

COMPONENT(WithdrawalButton)

void WithdrawalButton::Describe(Fields& f) { METHOD(OnClickWithdrawal); }

void WithdrawalButton::Show(bool sellsForMoney) {
  SetActive(sellsForMoney && WithdrawalUI::isRequired());
  std::string address = WithdrawalUI::withdrawalJsonURL();
  // A hidden button loads nothing. A failed load leaves `withdrawalURL` empty, so the next `Show`
  // tries again.
  if (isActive() && !WithdrawalUI::withdrawalURL && !address.empty()) Start(WithdrawalUI::AsyncLoadJson(address));
}

void WithdrawalButton::OnClickWithdrawal() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  WithdrawalUI::Open();
}
