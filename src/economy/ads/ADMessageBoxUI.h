#pragma once

#include "economy/ads/ADTypes.h"
#include "ui/boxes/MessageBoxUI.h"

class ADButtonUI;

/// A message box whose cost can also be paid by watching an advert.
class ADMessageBoxUI : public MessageBoxUI {
 public:
  /// Opens the box. A question that is still open in it is replaced, and its callbacks are never called.
  static Ref<ADMessageBoxUI> Open(BoxMessage message, MessageBoxExtras extras, ADCategory category,
                                  Callback<> onSuccessAD, Callback<> onCancelAD = {});
  static void Close();
  /// The limit that applies to adverts of this category; `None` if the box offers no advert for it.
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
