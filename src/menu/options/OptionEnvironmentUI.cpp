/*
 * Shows and stores the settings for graphics, frame rate, shadows, vibration and the four volumes.
 * `Refresh` copies `GameSetting` into the controls, and each handler writes the user's choice back
 * through `UpdateSetting`. The volume controls are wired up in `Init`, where switch and slider of
 * one volume lead to the same `SetSound`. Arrays of controls, tables and text ids run in parallel,
 * so a shared index ties them together.
 */
#include "menu/options/OptionEnvironmentUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Slider.h"
#include "menu/options/OptionSwitch.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Option/Environment", OptionEnvironmentUI)

using GameSetting::UpdateSetting;

namespace {

// Links the key for storing a volume with the place of its live value, so that loops can both save
// and read it.
struct Volume {
  SettingType setting;
  const float* value;
};

// The order has to be that of `GameSetting::VOLUME`, as `Init` casts the index to that type and
// `SetSound` looks up the entry by it.
constexpr std::array kVolumes{Volume{SettingType::Volume_BGM, &GameSetting::fVolume_BGM},
                              Volume{SettingType::Volume_EFFECT, &GameSetting::fVolume_EFFECT},
                              Volume{SettingType::Volume_COMMENTARY, &GameSetting::fVolume_COMMENTARY},
                              Volume{SettingType::Volume_CHEERSONG, &GameSetting::fVolume_CHEERSONG}};
// Entry i belongs to `Toggle_Frame[i]` and to the text `kFrameRateName` + i, so the order can't
// change alone.
constexpr std::array kFrameRates{GameSetting::FRAME::HIGH, GameSetting::FRAME::MIDDLE, GameSetting::FRAME::LOW};
constexpr float kVolumeWhenSwitchedOn = 0.5f;

// Each is the first of three text ids in a row, from the highest setting to the lowest.
constexpr int kProcessorNeeded = 991035, kMemoryNeeded = 991038, kQualityName = 991041, kFrameRateName = 991046;

}  // namespace

void OptionEnvironmentUI::Describe(Fields& f) {
  FIELDS(label, label_cpu, label_ram, Toggle_Graphic, Toggle_Frame, Toggle_shadow, Toggle_vibrate, Toggle_volume,
         Slider_volume);
  METHOD(OnGraphicQuality);
  METHOD(OnFrame);
  METHOD(OnShadow);
  METHOD(OnVibrate);
}

// The listeners are added here and not in `Refresh`, which runs on every entry to the tab and
// would add them again. Sliders report only when a drag ends, so a drag stores one value and plays
// one click.
void OptionEnvironmentUI::Init() {
  for (int i = 0; i < Count(kVolumes); ++i) {
    auto type = static_cast<VOLUME>(i);
    Toggle_volume[i]->onChange.Add({this, [this, type] { SetSound(type, false); }});
    Slider_volume[i]->onDragFinished.Add({this, [this, type] { SetSound(type, true); }});
  }
}

void OptionEnvironmentUI::Refresh() {
  SetString();
  ShowQuality();
  for (int i = 0; i < Count(kFrameRates); ++i)
    Toggle_Frame[i]->SetQuietly(ToInt(kFrameRates[i]) == GameSetting::framerate);
  Toggle_shadow->Show(GameSetting::IsRealTimeShadowDrawing);
  Toggle_vibrate->Show(GameSetting::IsVibrate);
  RefreshVolume();
}

void OptionEnvironmentUI::SetString() {
  constexpr std::array kCaptions{991032, 991044, 991045, 991049, 991050, 991051,
                                 991052, 991053, 991054, 991055, 991056};
  for (int i = 0; i < Count(kCaptions); ++i) UIUtil::SetLabel(label[i], StringId{kCaptions[i]});
  for (int i = 0; i < Count(Toggle_Graphic); ++i) Toggle_Graphic[i]->SetText(StringId{kQualityName + i});
  for (int i = 0; i < Count(Toggle_Frame); ++i) Toggle_Frame[i]->SetText(StringId{kFrameRateName + i});
}

// The quality is used as index and as offset: 1 turns on `Toggle_Graphic[1]` and picks the texts
// 991036 for the processor and 991039 for the memory. It has to stay within 0 to 2.
void OptionEnvironmentUI::ShowQuality() {
  constexpr StringId kProcessor{991033}, kMemory{991034};
  using namespace Manage::Utility;
  int quality = ToInt(GameSetting::gQuality);
  At(Toggle_Graphic, quality)->SetQuietly(true);
  UIUtil::SetLabel(label_cpu, GetStringFormat(kProcessor, GetString(kProcessorNeeded + quality)));
  UIUtil::SetLabel(label_ram, GetStringFormat(kMemory, GetString(kMemoryNeeded + quality)));
}

// A switch is on exactly while its volume is above 0, so dragging a slider to 0 also turns its
// switch off.
void OptionEnvironmentUI::RefreshVolume() {
  for (int i = 0; i < Count(kVolumes); ++i) {
    Toggle_volume[i]->Show(*kVolumes[i].value > 0);
    Slider_volume[i]->SetQuietly(*kVolumes[i].value);
  }
  AppSound::ApplySound();
}

void OptionEnvironmentUI::OnGraphicQuality() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  for (int i = 0; i < Count(Toggle_Graphic); ++i) {
    if (Toggle_Graphic[i]->value()) UpdateSetting(SettingType::GrapicQuility, i);
  }
  ShowQuality();
}

void OptionEnvironmentUI::OnFrame() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  for (int i = 0; i < Count(kFrameRates); ++i) {
    // Stores the number of the enumerator, which `Refresh` compares with `framerate`, and not the
    // index, as `OnGraphicQuality` does.
    if (Toggle_Frame[i]->value()) UpdateSetting(SettingType::FrameRate, ToInt(kFrameRates[i]));
  }
}

void OptionEnvironmentUI::OnShadow() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  UpdateSetting(SettingType::RealTimeShadowDrawing, Toggle_shadow->value());
}

void OptionEnvironmentUI::OnVibrate() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  UpdateSetting(SettingType::Vivrate, Toggle_vibrate->value());
  GameSetting::PlayVibrate();
}

// A switch has no memory of the earlier volume: on stores 0.5 and off stores 0. A slider stores
// its own position, such as 0.3. `RefreshVolume` has to run before `PlayTestSound`, which reads
// the slider: after switching on, the slider first moves to 0.5, and the click is then played at
// 0.5.
void OptionEnvironmentUI::SetSound(VOLUME type, bool bSlider) {
  float switched = At(Toggle_volume, type)->value() ? kVolumeWhenSwitchedOn : 0;
  float volume = bSlider ? At(Slider_volume, type)->value() : switched;
  UpdateSetting(At(kVolumes, type).setting, volume);
  RefreshVolume();
  PlayTestSound(type);
}

void OptionEnvironmentUI::PlayTestSound(VOLUME type) {
  AppSound::PlayUISound(UIEffectSound::Ok, At(Slider_volume, type)->value(), true, 0, 0);
}
