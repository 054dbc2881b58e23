/*
 * Checks and stores the name and the back number that the user types. TypedSettingUI watches the
 * focus in OnUpdate and runs ValidCheck once the field is left with a changed text. The subclasses
 * decide through Refusal what is allowed, and through Store where it goes. A refused or empty text
 * clears the field and the player's value together.
 */
#include "crafting/myplayer/creation/MyPlayerNameBtnUI.h"

#include "app/tables/common/CommonSlangTBL.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "economy/items/ItemToolTip.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/TextInput.h"
#include "ui/boxes/MessageUI.h"

COMPONENT(MyPlayerNameBtnUI)
COMPONENT(MyPlayerBackNumberBtnUI)

namespace {

constexpr StringId kForbiddenName{940530};

// Both ends of each range count. A space is in neither list, so a name with a space is refused.
bool IsNameLetter(char32_t letter) {
  struct Script {
    char32_t first, last;
  };
  constexpr Script kScripts[] = {{U'a', U'z'},     {U'A', U'Z'},     {U'0', U'9'},
                                 {0xAC00, 0xD787}, {0x3131, 0x314E}, {0x314F, 0x3163},
                                 {0x3041, 0x3094}, {0x30A1, 0x30F4}, {0x4E00, 0x9FA5}};
  constexpr std::u32string_view kOthers = U"áéíóúñüÁÉÍÓÚÑÜ_ー々〆〤";
  return kOthers.find(letter) != kOthers.npos ||
         std::ranges::any_of(kScripts, [&](Script script) { return letter >= script.first && letter <= script.last; });
}

}  // namespace

void TypedSettingUI::Describe(Fields& f) {
  FIELDS(uiInput, go_ToolTip);
  METHOD(OnClickToolTip);
  METHOD(OnRelesesToolTip);
}

void TypedSettingUI::ResetValue() {
  inputString.clear();
  // The field and inputString are emptied together, so OnUpdate finds them equal and doesn't
  // check, or complain, again.
  uiInput->SetQuietly("");
  Store("");
  enableCheck();
}

void TypedSettingUI::OnUpdate() {
  bool hasFocus = uiInput->hasFocus();
  // The exchange returns the previous focus and stores the new one, so the callback runs once when
  // the focus arrives, not on every update.
  if (std::exchange(hadFocus_, hasFocus) != hasFocus && hasFocus) onCheckOpenItemList();
  if (!hasFocus && uiInput->value() != inputString) ValidCheck();
}

void TypedSettingUI::ValidCheck() {
  std::string text = uiInput->value();
  std::optional<StringId> refusal = Refusal(text);
  if (refusal) MessageUI::Active(*refusal);
  if (refusal || text.empty()) return ResetValue();
  inputString = text;
  Store(text);
  // Comes after Store, so that whoever listens sees the player with his new text.
  enableCheck();
}

void TypedSettingUI::OnClickToolTip() { ItemToolTip::Inst().Show(Hint(), go_ToolTip); }
void TypedSettingUI::OnRelesesToolTip() { ItemToolTip::Inst().Hide(); }

std::optional<StringId> MyPlayerNameBtnUI::Refusal(const std::string& text) const {
  if (text.empty()) return std::nullopt;
  // These checks come before the length, so a name that fails both gets the message about
  // forbidden names.
  if (CommonSlangTBL::IsContain(text) || IsValidByName(text) || IsLessKorean(text)) return kForbiddenName;
  return IsOverLength(text) ? std::optional(Hint()) : std::nullopt;
}

void MyPlayerNameBtnUI::Store(const std::string& text) { myPlayer().SetPlayerName(text); }

bool MyPlayerNameBtnUI::IsValidByName(std::string_view name) {
  return !std::ranges::all_of(ToCodePoints(name), IsNameLetter);
}

bool MyPlayerNameBtnUI::IsLessKorean(std::string_view name) {
  // IsNameLetter lets single letters up to 0x3163 through, so this check is what refuses a name
  // such as "ㄱㅏ".
  return std::ranges::any_of(ToCodePoints(name), [](char32_t letter) { return letter >= 0x3131 && letter <= 0x318E; });
}

bool MyPlayerNameBtnUI::IsOverLength(std::string_view name) {
  constexpr int kShortest = 2, kMostLetters = 16, kMostLarge = 8;
  int length = Count(ToUtf16(name)), bytes = Count(name);
  // Also keeps an empty name from dividing by zero below.
  if (length < kShortest) return true;
  // Bytes per letter, rounded down. Three Korean syllables are 9 bytes, 9 / 3 = 3, and the limit
  // is 8 * 3 = 24 bytes, or eight syllables. "José" is 5 bytes, 5 / 4 = 1, so its limit is 16
  // bytes.
  int bytesOfEach = bytes / length;
  return bytes > (bytesOfEach == 1 ? kMostLetters : kMostLarge * bytesOfEach);
}

std::optional<StringId> MyPlayerBackNumberBtnUI::Refusal(const std::string& text) const {
  constexpr int kHighest = 99;
  std::optional<int> number = TryParseInt(text);
  return number && *number >= 0 && *number <= kHighest ? std::nullopt : std::optional(Hint());
}

void MyPlayerBackNumberBtnUI::Store(const std::string& text) {
  // ValidCheck calls Refusal first, so a text that isn't empty is known to be a number from 0 to
  // 99.
  myPlayer().playerData().backNO = text.empty() ? -1 : ParseInt(text);
}
