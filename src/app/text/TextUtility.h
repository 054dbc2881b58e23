#pragma once

#include "app/frame/GameSetting.h"
#include "engine/base/Date.h"

namespace Manage::Utility {

// For an id without a text, these return its digits. The references last until the tables are loaded again.
const std::string& GetString(int stringID, GameSetting::LANGUAGE country);
inline const std::string& GetString(int stringID) { return GetString(stringID, GameSetting::Language); }
inline const std::string& GetString(StringId id) { return GetString(id.value); }
/// The text in the language that the user has chosen for names.
const std::string& GetPlayerString(int stringID);

/// Takes a `StringId` or a plain number.
template <class Id, class... Args>
std::string GetStringFormat(Id stringID, const Args&... args) {
  return Format(GetString(stringID), args...);
}

std::string GetRandomStringTip(GameSetting::LANGUAGE country);
std::string GetRandomLoadingImage();
std::string GetLoadingImage(GameSetting::LANGUAGE language);
std::string GetBroadCastMessage(uint8_t btObtainType, uint8_t btCondition);

std::string SetNotUseNewLineText(std::string_view text);
/// "1,234,567"
std::string GetMoneyText(int64_t nMoney);
/// The text patterns for a remaining time. The largest unit of the time decides which one is used.
struct RemainTimePatterns {
  StringId days, hours, minutes, seconds;
};
/// The time in its two largest units: "2 days 5 hours".
std::string GetRemainTimeText(TimeSpan time,
                              const RemainTimePatterns& patterns = {{936078}, {936077}, {936076}, {936075}});
/// The percentage of a fraction, never rounded up: 0.12345 with one decimal is "12.3%".
std::string GetPercentString(float value, int precision);
/// The percentage that `minValue` is of `maxValue`, between 0 and 100.
std::string GetPercentString(int minValue, int maxValue, int precision);
/// Cuts a percentage after `n` decimals; at most 100.
float Truncate(double percent, int n);

/// 0 for a good Hangul name, 1 empty, 2 one character, 3 a forbidden character, 4 not only Hangul, 5 too long.
int OnCheckName(std::string_view szName);
bool IsCheckSpecialText(std::string_view text);
bool IsKorean(std::string_view text);
bool IsKoreanChar(char32_t ch);

/// A number that is kept in the preferences; no screen uses it.
int guideNumber();
void SetGuideNumber(int value);

std::string GetFontNameByType(GameSetting::LANGUAGE type);
/// Makes the interface draw with the language's glyphs.
void ChangeFontByLanguage(GameSetting::LANGUAGE language);

}  // namespace Manage::Utility

namespace Manage::App::Utility {
using Manage::Utility::GetString;
using Manage::Utility::GetStringFormat;
}  // namespace Manage::App::Utility
