#pragma once

#include "economy/ads/ADTypes.h"
#include "ui/boxes/MessageBoxUI.h"

class ADButtonUI;

/// A message box whose cost can also be paid by watching an advert.
class ADMessageBoxUI : public MessageBoxUI {
 public:
  /// If a question is still open, this one replaces it, and the old callbacks are never called.
  static Ref<ADMessageBoxUI> Open(BoxMessage message, MessageBoxExtras extras, ADCategory category,
                                  Callback<> onSuccessAD, Callback<> onCancelAD = {});
  static void Close();
  /// `None` for a category that this box does not offer.
  static ADCOUNTLIMIT ConvertADType(ADCategory category);

  void Describe(Fields& f) override;

  void PlayAnimation();
  void StopAnimation();
  void OnClickAD();

 private:
  Ref<ADButtonUI> btn_AD;
  ADCategory category = ADCategory::None;
  Callback<> onSuccessAD, onCancelAD;
};
