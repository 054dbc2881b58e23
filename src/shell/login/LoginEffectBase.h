#pragma once

#include "app/frame/GameSetting.h"
#include "ui/screens/UIBase.h"

/// Holds the title screen's backgrounds, one for Korean and one for all other languages.
class LoginEffectBase : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Puts the language's background behind everything else in `parent`.
  void SetEffectBg(const Ref<Object>& parent, GameSetting::LANGUAGE language);

 private:
  Ref<Object> go_Kor, go_Eng, backGround;
};
