#pragma once

#include "app/frame/GameSetting.h"

class Label;
class Slider;
class Sprite;
class Toggle;

/// One row of options: a switch for a setting, with a slider where the setting is a volume.
class ConfigItem : public Component {
 public:
  void Describe(Fields& f) override;
  void Refresh();

 private:
  float value() const;
  void OnToggle();
  void OnSlide();
  void OnSlideSound();
  void StoreVolume(float volume);

  SettingType setting{};
  Ref<Toggle> toggle_Object;
  Ref<Slider> slider_Object;
  /// Faint while the volume is switched off.
  Ref<Sprite> button_Thumbs;
  Ref<Label> label_State;
};
