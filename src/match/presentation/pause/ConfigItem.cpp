#include "match/presentation/pause/ConfigItem.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Sprite.h"
#include "engine/ui/Toggle.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ConfigItem)

void ConfigItem::Describe(Fields& f) {
  FIELDS(setting, toggle_Object, slider_Object, button_Thumbs, label_State);
  METHOD(OnToggle);
  METHOD(OnSlide);
  METHOD(OnSlideSound);
}

float ConfigItem::value() const {
  using enum SettingType;
  switch (setting) {
    case Vivrate:
      return GameSetting::IsVibrate;
    case PlayOptionAutoThrow:
      return GameSetting::IsPlayOptionAutoThrow;
    case PlayOptionAutoRunning:
      return GameSetting::IsPlayOptionAutoRunning;
    case Volume_BGM:
      return GameSetting::fVolume_BGM;
    case Volume_EFFECT:
      return GameSetting::fVolume_EFFECT;
    case Volume_COMMENTARY:
      return GameSetting::fVolume_COMMENTARY;
    case Volume_CHEERSONG:
      return GameSetting::fVolume_CHEERSONG;
    default:
      return 0;
  }
}

void ConfigItem::Refresh() {
  constexpr StringId kOn{991023}, kOff{991024};
  bool isOn = value() > 0;
  toggle_Object->SetQuietly(isOn);
  UIUtil::SetLabel(label_State, isOn ? kOn : kOff);
  UIUtil::SetAlpha(button_Thumbs, isOn ? 1 : 0.4f);
  if (slider_Object) slider_Object->SetQuietly(value());
}

void ConfigItem::OnToggle() {
  constexpr float kVolumeWhenSwitchedOn = 0.5f;
  bool isOn = toggle_Object->value();
  if (slider_Object) return StoreVolume(isOn ? kVolumeWhenSwitchedOn : 0);
  GameSetting::UpdateSetting(setting, isOn);
  if (setting == SettingType::Vivrate) GameSetting::PlayVibrate();
  Refresh();
}

void ConfigItem::OnSlide() { StoreVolume(slider_Object->value()); }

void ConfigItem::OnSlideSound() { AppSound::PlayUISound(UIEffectSound::Ok, value(), true, 0, 0); }

void ConfigItem::StoreVolume(float volume) {
  GameSetting::UpdateSetting(setting, volume);
  AppSound::ApplySound();
  Refresh();
}
