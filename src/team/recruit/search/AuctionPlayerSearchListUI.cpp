#include "team/recruit/search/AuctionPlayerSearchListUI.h"

#include "app/frame/GameSetting.h"
#include "cards/utility/SearchUtility.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/search/TextChoiceListUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AuctionPlayerSearchListUI)

/// How many characters the user has to type before names are suggested: fewer in Korean and Japanese, where a character
/// stands for a syllable.
static int LeastLength() {
  using enum GameSetting::LANGUAGE;
  return GameSetting::Name_Language == KOR || GameSetting::Name_Language == JPN ? 2 : 3;
}

void AuctionPlayerSearchListUI::Describe(Fields& f) {
  FIELDS(uiNames, go_Empty);
  METHOD(Close);
}

void AuctionPlayerSearchListUI::Apply(const std::string& inputName) {
  bool isLongEnough = CharacterCount(inputName) >= LeastLength();
  SetActive(isLongEnough);
  if (!isLongEnough) return;
  names_ = Manage::Utility::GetPlayerListByInputString(inputName);
  go_Empty->SetActive(names_.empty());
  uiNames->onClick = {this, [this](int index) { onClickPlayer(std::string(At(names_, index))); }};
  uiNames->Apply({names_.begin(), names_.end()});
}
