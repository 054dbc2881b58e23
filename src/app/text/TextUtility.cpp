/*
 * Turns ids, times, amounts and fractions into display text, checks names, and switches the font
 * and word pictures by language. Texts come from `AppString`, with the id's digits as the last
 * resort. During static initialization this code also installs itself as the source for each
 * `Text` made from an id, so such texts take the same path.
 */
#include "app/text/TextUtility.h"

#include "app/tables/common/CommonBroadCastTBL.h"
#include "app/tables/common/CommonLoadingImgTBL.h"
#include "app/tables/strings/AppString.h"
#include "app/tables/strings/LanguageSettingTBL.h"
#include "app/tables/strings/StringTipTBL.h"
#include "engine/draw/Atlas.h"
#include "engine/draw/Font.h"
#include "engine/services/Preferences.h"
#include "engine/services/Resources.h"

namespace Manage::Utility {
namespace {

using GameSetting::LANGUAGE;

constexpr std::string_view kGuideNumberKey = "CreateGuideNo";

// Every `Text` made from an id, in code or in a layout, comes from the string tables.
[[maybe_unused]] const auto textSource = Text::source = [](StringId id) { return GetString(id); };

// Returns `text` itself or the digits of its id. The digits are kept in a static map whose entries
// are never removed, so the returned reference stays valid.
const std::string& OrDigits(const std::string& text, int stringID) {
  if (!text.empty()) return text;
  static std::unordered_map<int, std::string> digits;
  return digits.try_emplace(stringID, std::to_string(stringID)).first->second;
}

/// `scaled` is the percentage without its decimal point: with one decimal, 123 gives "12.3%".
std::string PercentText(double scaled, int precision) {
  // Truncating before the formatting leaves no digits to round up: 99.99 without decimals gives
  // "99%", not "100%".
  return Format("{0:F" + std::to_string(precision) + "}%", TruncToLong(scaled) / std::pow(10.0, precision));
}

}  // namespace

const std::string& GetString(int stringID, LANGUAGE country) {
  return OrDigits(AppString::GetString(stringID, country), stringID);
}

const std::string& GetPlayerString(int stringID) {
  return OrDigits(AppString::GetPlayerString(stringID, GameSetting::Name_Language), stringID);
}

std::string GetRandomStringTip(LANGUAGE country) { return StringTipTBL::GetRandomTip(country); }

std::string GetRandomLoadingImage() { return CommonLoadingImgTBL::GetRandomImage(); }

std::string GetLoadingImage(LANGUAGE language) {
  auto* setting = LanguageSettingTBL::GetData(language);
  // A language without a row in the settings table gets the first loading page.
  return setting ? setting->loadingImageName : "LOADING_PAGE_001";
}

std::string GetBroadCastMessage(uint8_t btObtainType, uint8_t btCondition) {
  return CommonBroadCastTBL::GetMsgFormat(btObtainType, btCondition);
}

std::string SetNotUseNewLineText(std::string_view text) { return Replace(text, "\n", " "); }

std::string GetRemainTimeText(TimeSpan time, const RemainTimePatterns& patterns) {
  // Smaller units are dropped: 1 day, 5 hours and 59 minutes uses the `days` pattern with 1 and 5.
  // The `seconds` pattern gets a single argument, and also serves times below one second.
  if (time.days() >= 1) return GetStringFormat(patterns.days, time.days(), time.hours());
  if (time.hours() >= 1) return GetStringFormat(patterns.hours, time.hours(), time.minutes());
  if (time.minutes() >= 1) return GetStringFormat(patterns.minutes, time.minutes(), time.seconds());
  return GetStringFormat(patterns.seconds, time.seconds());
}

std::string GetMoneyText(int64_t nMoney) { return Format("{0:n0}", nMoney); }

// The factor moves the wanted decimals before the point: with one decimal, 0.25 becomes 250 and
// then "25.0%". The target `value * 2` makes the step lead away from zero for either sign, and
// zero stays zero.
std::string GetPercentString(float value, int precision) {
  // The float for 0.53 lies just below that number and would show as 52%; the next float does not.
  return PercentText(std::nextafter(value, value * 2) * std::pow(10.0, precision + 2), precision);
}

std::string GetPercentString(int minValue, int maxValue, int precision) {
  // `whole` stands for 100%. Being a double, it also keeps the division from losing the fraction:
  // 1 of 3 with one decimal is 1000 * 1 / 3, which gives "33.3%".
  double whole = std::pow(10.0, precision + 2);
  return PercentText(std::clamp(whole * minValue / maxValue, 0.0, whole), precision);
}

float Truncate(double percent, int n) {
  double factor = std::pow(10.0, n);
  // With two decimals, 12.349 becomes 1234.9, then 1234, then 12.34. Only the upper end is
  // limited; negative values pass through.
  return std::min(static_cast<float>(std::trunc(percent * factor) / factor), 100.f);
}

// The first failed test decides the code, so the order matters. "AB" has no forbidden character
// but is not Hangul, which gives 4; "A!" already stops at 3. Hangul names of 2 to 7 characters are
// accepted.
int OnCheckName(std::string_view szName) {
  int length = CharacterCount(szName);
  if (length == 0) return 1;
  if (length == 1) return 2;
  if (IsCheckSpecialText(szName)) return 3;
  if (!IsKorean(szName)) return 4;
  return length < 8 ? 0 : 5;
}

// True means that a forbidden character was found. The last range is wider than Hangul and also
// takes in Chinese characters, so `OnCheckName` answers 4 for those and not 3.
bool IsCheckSpecialText(std::string_view text) {
  return !std::ranges::all_of(ToCodePoints(text), [](char32_t ch) {
    return (ch >= 'A' && ch <= 'Z') || (ch >= 'a' && ch <= 'z') || (ch >= '0' && ch <= '9') ||
           (ch >= 0x3131 && ch <= 0xD7A3);
  });
}

// True for an empty text as well; `OnCheckName` has ruled that out before it asks.
bool IsKorean(std::string_view text) { return std::ranges::all_of(ToCodePoints(text), IsKoreanChar); }

// Accepts whole syllables and the single letters of the compatibility block.
bool IsKoreanChar(char32_t ch) { return (ch >= 0xAC00 && ch <= 0xD7A3) || (ch >= 0x3131 && ch <= 0x318E); }

int guideNumber() { return Preferences::GetInt(kGuideNumberKey); }

void SetGuideNumber(int value) { Preferences::SetInt(kGuideNumberKey, value); }

std::string GetFontNameByType(LANGUAGE type) {
  if (type == LANGUAGE::CHI) return "QSL15_Combine_Bold_CN";
  return type == LANGUAGE::JPN ? "QSL15_Combine_Bold_JP" : "QSL15_Combine_Bold_G";
}

void ChangeFontByLanguage(LANGUAGE language) {
  auto* setting = LanguageSettingTBL::GetData(language);
  // The settings table has priority; the fixed names serve when it has no row for the language.
  std::string name = setting ? setting->fontPrefabName : GetFontNameByType(language);
  // If the font cannot be loaded, the current one stays in use.
  if (Ptr<Font> font = Resources::Load<Font>("Font/" + name)) Font::SetLanguageFont(font);
  Atlas::words = Resources::Load<Atlas>("UIAtlas/A_Words_" + NameOf(language));
}

}  // namespace Manage::Utility
