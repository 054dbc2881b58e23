#pragma once

/// A member's name is its key in the preferences, so the spellings must stay.
GAME_ENUM(SettingType, int, VersusActionInning, VersusActionRoster, VersusSimulInning, VersusSimulRoster,
          VersusFriendlyInning, VersusFriendlyRoster, SimulGameSpeed, PlayOptionAutoTracking, PlayOptionCatcherLead,
          PlayOptionAutoRelease, PlayOptionAutoThrow, PlayOptionAutoRunning, PlayOptionAutoDefShift,
          RealTimeShadowDrawing, Vivrate, Volume_BGM, Volume_EFFECT, Volume_COMMENTARY, Volume_CHEERSONG, GrapicQuility,
          FirstStart, EmoticonOnOff, Language, PushAll, PushGame, PushNotify, PushNight, FrameRate, FailTutorialCount,
          NameLanguage, LoginDate, SettingType_Max)

/// The user's local settings: read them here, change them through `UpdateSetting`.
namespace GameSetting {

GAME_ENUM(GrapicQuality, int, High, Middle, Low, total)
GAME_ENUM(LANGUAGE, int, KOR, ENG, JPN, CHI, SPA, MAX)
GAME_ENUM(FRAME, int, HIGH = 60, MIDDLE = 50, LOW = 30)
GAME_ENUM(VOLUME, int, BGM, EFFECT, COMMENTARY, CHEERSONG, MAX)

inline GrapicQuality gQuality = GrapicQuality::Middle;
inline int simulGameSpeed = 0;
inline int framerate = 60;
inline int failTutorialCount = 0;
/// Despite its name, the day of the month on which the user last closed the special offers; on the same day of a later
/// month they count as closed, too.
inline int loginDate = 0;
inline LANGUAGE Language = LANGUAGE::KOR;
/// The language for the names of players and teams.
inline LANGUAGE Name_Language = LANGUAGE::ENG;
inline bool IsRealTimeShadowDrawing = false;
inline bool IsVibrate = true;
inline bool IsPlayOptionAutoTracking = true;
inline bool IsPlayOptionCatcherLead = false;
inline bool IsPlayOptionAutoRelease = false;
inline bool IsPlayOptionAutoThrow = false;
inline bool IsPlayOptionAutoRunning = false;
inline bool IsPlayOptionAutoDefShift = true;
inline bool IsFirstExec = true;
inline bool IsEmoticonOnOff = true;
/// True while the season plays by itself; not stored.
inline bool IsAutoPlaying = false;
inline bool IsPushAll = true;
inline bool IsPushNotify = true;
inline bool IsPushNight = false;
inline int IsPushGame = 1;
inline float fVolume_BGM = 1, fVolume_EFFECT = 1, fVolume_COMMENTARY = 1, fVolume_CHEERSONG = 1, fVolume_UI = 1;

/// Reads what is stored, chooses the languages on the first run, and applies the frame rate.
void LoadSetting();

// Each stores the value and reloads all settings.
void UpdateSetting(SettingType t, int nValue);
void UpdateSetting(SettingType t, float fValue);
void UpdateSetting(SettingType t, bool bActive);
void UpdateSetting(SettingType t, const std::string& strValue);
inline void UpdateSetting(SettingType t, const char* strValue) { UpdateSetting(t, std::string(strValue)); }

// Each gives false and an empty value when nothing is stored.
bool FindSettingBool(SettingType type, bool& bRet);
bool FindSettingInt(SettingType type, int& nRet);
bool FindSettingFloat(SettingType type, float& fRet);
bool FindSettingStromg(SettingType type, std::string& strRet);

/// Vibrates only if the user allows it.
void PlayVibrate();

}  // namespace GameSetting
