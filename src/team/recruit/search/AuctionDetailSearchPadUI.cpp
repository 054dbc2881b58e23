/*
 * Keeps a pad of position keys consistent and turns it into a position list for a search. Clicks
 * arrive at OnClickKey, which switches off keys that conflict with the new one. The only state is
 * the keys' own selection, which positions() reads back.
 */
#include "team/recruit/search/AuctionDetailSearchPadUI.h"

#include "engine/scene/FieldList.h"

COMPONENT(AuctionDetailSearchPadUI)

using KeyType = PlayerPositionPadKeyUI::KeyType;

// Holds only while KeyType lists the group keys before the single positions.
static bool IsGroup(KeyType key) { return key <= KeyType::All_B; }

void AuctionDetailSearchPadUI::Describe(Fields& f) { FIELD(padKeyUIs); }

void AuctionDetailSearchPadUI::Init() {
  for (int key = 0; key < Count(padKeyUIs); ++key) {
    padKeyUIs[key]->Setting(KeyType{key}, {this, &AuctionDetailSearchPadUI::OnClickKey});
  }
}

void AuctionDetailSearchPadUI::Reset() { SetOnly(KeyType::All); }

void AuctionDetailSearchPadUI::OnClickKey(KeyType key, bool value) {
  if (value && IsGroup(key)) return SetOnly(key);
  if (value) {
    for (KeyType group : {KeyType::All, KeyType::All_P, KeyType::All_B}) At(padKeyUIs, group)->OnValuePad(false);
  }
  // Turning off the last selected key falls back to All.
  if (std::ranges::none_of(padKeyUIs, [](const auto& it) { return it->isSelected(); })) SetOnly(KeyType::All);
}

void AuctionDetailSearchPadUI::SetOnly(KeyType key) {
  for (const auto& it : padKeyUIs) it->OnValuePad(it->keyType == key);
}

std::vector<PlayerPosition> AuctionDetailSearchPadUI::positions() const {
  std::vector<PlayerPosition> chosen;
  for (const auto& it : padKeyUIs) {
    PlayerPosition position = PlayerPositionPadKeyUI::ConvertBy(it->keyType);
    // All_P brings in every pitcher position though those keys are off.
    bool isInGroup = IsOn(IsPitcherPosition(position) ? KeyType::All_P : KeyType::All_B);
    if (position != PlayerPosition::None && (isInGroup || it->isSelected())) chosen.push_back(position);
  }
  return chosen;
}
