/*
 * Lets the user pick kinds of reminders on a copy of the stored flags. Each click changes the
 * copy, brings the `ALL` bit into line with the other rows and redraws them all. Only OK hands the
 * copy to the callback, so closing the box otherwise changes nothing.
 */
#include "menu/options/OptionPushBoxUI.h"

#include "app/frame/GameSetting.h"
#include "app/sound/AppSound.h"
#include "menu/options/OptionPushBoxItemUI.h"
#include "ui/screens/MainUI.h"

TEMPLATE("Option/OptionPushBoxUI", OptionPushBoxUI)

namespace {

using enum PushType;

struct PushRow {
  PushType type;
  StringId title, description;
};

// Row i fills `lstOptionItem[i]`, which has four entries, so a further row needs a further item.
constexpr PushRow kRows[] = {{ALL, StringId{992012}, StringId{992017}},
                             {SHOP, StringId{992013}, StringId{992018}},
                             {AUCTION, StringId{992015}, StringId{992020}},
                             {TURNVERSUS, StringId{992016}, StringId{992021}}};

}  // namespace

Ref<OptionPushBoxUI> OptionPushBoxUI::Open(Callback<int> onClickOK) {
  auto box = MainUI::ActiveUI<OptionPushBoxUI>(UI::OptionPushBoxUI, "Option/OptionPushBoxUI");
  if (!box) return {};
  box->onClickOK = std::move(onClickOK);
  box->Apply();
  return box;
}

void OptionPushBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELD(lstOptionItem);
  METHOD(OnClickOK);
}

void OptionPushBoxUI::Apply() {
  for (int i = 0; const PushRow& row : kRows) {
    OptionPushBoxItemUI& item = *lstOptionItem[i++];
    item.Apply(row.type, row.title, row.description);
    item.onClickToggle = {this, &OptionPushBoxUI::OnClickToggle};
  }
  gamePushFlag = GameSetting::IsPushGame;
  // With `ALL` set, the bits of the single kinds are filled in, so that no row contradicts it.
  if (IsSet(ALL)) RefreshAllPushState(true);
  ShowItems();
}

void OptionPushBoxUI::OnClickToggle(PushType type, bool isActive) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetPushOption(type, isActive);
  type == ALL ? RefreshAllPushState(isActive) : RefreshPushState();
  ShowItems();
}

// Changes one bit and keeps the rest: with flags 5 and bit 2, turning off gives 5 & ~4 = 1.
void OptionPushBoxUI::SetPushOption(PushType type, bool isActive) {
  int bit = 1 << ToInt(type);
  gamePushFlag = isActive ? gamePushFlag | bit : gamePushFlag & ~bit;
}

void OptionPushBoxUI::RefreshAllPushState(bool isActive) {
  for (PushType type : {ALL, SHOP, TRAINING, AUCTION, TURNVERSUS}) SetPushOption(type, isActive);
}

// `ALL` follows the three single rows. Turning off `SHOP` with everything on leaves two rows, so
// `ALL` goes off while `AUCTION`, `TURNVERSUS` and `TRAINING` stay on.
void OptionPushBoxUI::RefreshPushState() {
  int rowsOn = IsSet(SHOP) + IsSet(AUCTION) + IsSet(TURNVERSUS);
  SetPushOption(ALL, rowsOn == 3);
  // Training has no row of its own, and a user who turns off every row wants no notifications at all.
  if (rowsOn == 0) SetPushOption(TRAINING, false);
}

void OptionPushBoxUI::ShowItems() {
  for (const auto& item : lstOptionItem) item->Refresh(IsSet(item->pushType));
}

void OptionPushBoxUI::OnClickOK() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickOK(gamePushFlag);
  SetActive(false);
}
