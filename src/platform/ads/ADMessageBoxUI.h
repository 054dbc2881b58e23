#pragma once

#include "platform/ads/ADTypes.h"
#include "ui/base/MessageBoxUI.h"

/// A message box whose cost can also be paid by watching an advert.
class ADMessageBoxUI : public UIBase {
 public:
  static Ref<ADMessageBoxUI> Open(BoxMessage message, MessageBoxExtras extras, ADCategory category,
                                  Callback<> onSuccessAD, Callback<> onCancelAD = {});

  void Add_Event(const Text& strEvent);
};
