#include "app/frame/GameSetting.h"

#include "app/frame/BuildConfig.h"
#include "app/frame/Config.h"
#include "engine/services/Preferences.h"

namespace GameSetting {
namespace {

using enum SettingType;

/// Leaves the field alone when nothing is stored.
template <class T>
bool Load(SettingType type, T& field) {
  std::string key = NameOf(type);
  if (!Preferences::HasKey(key)) return false;
  if constexpr (std::is_same_v<T, std::string>) {
    field = Preferences::GetString(key);
  } else if constexpr (std::is_same_v<T, float>) {
    field = Preferences::GetFloat(key);
  } else {
    field = static_cast<T>(Preferences::GetInt(key));
  }
  return true;
}

LANGUAGE DefaultLanguage() {
  switch (BuildConfig::FindLanagage()) {
    case SystemLanguage::Japanese:
      return LANGUAGE::JPN;
    case SystemLanguage::Korean:
      return LANGUAGE::KOR;
    case SystemLanguage::Spanish:
      return LANGUAGE::SPA;
    case SystemLanguage::ChineseTraditional:
      return LANGUAGE::CHI;
    default:
      return LANGUAGE::ENG;
  }
}

LANGUAGE DefaultNameLanguage() {
  switch (BuildConfig::FindLanagage()) {
    case SystemLanguage::English:
      return LANGUAGE::ENG;
    case SystemLanguage::Korean:
      return LANGUAGE::KOR;
    case SystemLanguage::Japanese:
      return LANGUAGE::JPN;
    default:
      return Config::isDHUZ() ? LANGUAGE::CHI : Config::isRJV() ? LANGUAGE::KOR : LANGUAGE::ENG;
  }
}

/// A stored number that doesn't belong to a language would break every text, so it counts as missing.
void LoadLanguage(SettingType type, LANGUAGE& field, LANGUAGE fallback) {
  if (Load(type, field) && field >= LANGUAGE::KOR && field < LANGUAGE::MAX) return;
  field = fallback;
  Preferences::SetInt(NameOf(type), ToInt(field));
}

void LoadVolume(SettingType type, float& field) {
  if (Load(type, field) && !(field >= 0 && field <= 1)) field = 1;
}

void LoadGraphics() {
  Load(GrapicQuility, gQuality);
  if (gQuality < GrapicQuality::High || gQuality > GrapicQuality::Low) gQuality = GrapicQuality::Middle;
  Load(FrameRate, framerate);
  if (!IsDefined(static_cast<FRAME>(framerate))) framerate = ToInt(FRAME::HIGH);
}

}  // namespace

void LoadSetting() {
  Load(PlayOptionAutoTracking, IsPlayOptionAutoTracking);
  Load(PlayOptionCatcherLead, IsPlayOptionCatcherLead);
  Load(PlayOptionAutoRelease, IsPlayOptionAutoRelease);
  Load(PlayOptionAutoThrow, IsPlayOptionAutoThrow);
  Load(PlayOptionAutoRunning, IsPlayOptionAutoRunning);
  Load(PlayOptionAutoDefShift, IsPlayOptionAutoDefShift);
  Load(RealTimeShadowDrawing, IsRealTimeShadowDrawing);
  Load(Vivrate, IsVibrate);
  Load(FirstStart, IsFirstExec);
  Load(EmoticonOnOff, IsEmoticonOnOff);
  Load(PushAll, IsPushAll);
  Load(PushNight, IsPushNight);
  Load(PushNotify, IsPushNotify);
  Load(PushGame, IsPushGame);
  LoadGraphics();
  Load(SimulGameSpeed, simulGameSpeed);
  Load(FailTutorialCount, failTutorialCount);
  LoadLanguage(SettingType::Language, GameSetting::Language, DefaultLanguage());
  LoadLanguage(NameLanguage, Name_Language, DefaultNameLanguage());
  Load(LoginDate, loginDate);
  LoadVolume(Volume_BGM, fVolume_BGM);
  LoadVolume(Volume_EFFECT, fVolume_EFFECT);
  LoadVolume(Volume_EFFECT, fVolume_UI);
  LoadVolume(Volume_COMMENTARY, fVolume_COMMENTARY);
  LoadVolume(Volume_CHEERSONG, fVolume_CHEERSONG);

  Platform::Inst().targetFrameRate = framerate;
  Platform::Inst().SetNeverSleep(true);
}

void UpdateSetting(SettingType t, int nValue) {
  Preferences::SetInt(NameOf(t), nValue);
  LoadSetting();
}

void UpdateSetting(SettingType t, float fValue) {
  Preferences::SetFloat(NameOf(t), fValue);
  LoadSetting();
}

void UpdateSetting(SettingType t, bool bActive) { UpdateSetting(t, bActive ? 1 : 0); }

void UpdateSetting(SettingType t, const std::string& strValue) {
  Preferences::SetString(NameOf(t), strValue);
  LoadSetting();
}

bool FindSettingBool(SettingType type, bool& bRet) { return Load(type, bRet = false); }
bool FindSettingInt(SettingType type, int& nRet) { return Load(type, nRet = 0); }
bool FindSettingFloat(SettingType type, float& fRet) { return Load(type, fRet = 0); }
bool FindSettingStromg(SettingType type, std::string& strRet) { return Load(type, strRet = ""); }

void PlayVibrate() {
  if (IsVibrate) Platform::Inst().Vibrate();
}

}  // namespace GameSetting
