#pragma once

#include "app/frame/GameSetting.h"
#include "ui/screens/UIBase.h"

class Label;
class OptionSwitch;
class Slider;
class UIToggleEx;

/// Graphics, vibration and the volumes; every choice is stored at once.
class OptionEnvironmentUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Shows the settings, in the current language.
  void Refresh();

 private:
  using VOLUME = GameSetting::VOLUME;

  void SetString();
  void ShowQuality();
  void RefreshVolume();

  void OnGraphicQuality();
  void OnFrame();
  void OnShadow();
  void OnVibrate();
  void SetSound(VOLUME type, bool bSlider);
  /// Plays a click as loud as the slider of this volume says.
  void PlayTestSound(VOLUME type);

  std::array<Ref<Label>, 11> label;
  Ref<Label> label_cpu, label_ram;
  std::array<Ref<UIToggleEx>, 3> Toggle_Graphic, Toggle_Frame;
  Ref<OptionSwitch> Toggle_shadow, Toggle_vibrate;
  std::array<Ref<OptionSwitch>, ToInt(VOLUME::MAX)> Toggle_volume;
  std::array<Ref<Slider>, ToInt(VOLUME::MAX)> Slider_volume;
};
