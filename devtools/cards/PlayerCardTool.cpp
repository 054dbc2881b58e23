/*
 * Looks up a typed card number and shows the card with its price. A new search starts at the
 * lowest stage, while the two enchant buttons move one stage and search again with the same text.
 * Both ways meet in `OnSearch`, which checks the text, and `SetSearchNumber`, which builds the
 * card from the current stage.
 */
#include "devtools/cards/PlayerCardTool.h"

#include "app/helpers/Debug.h"
#include "app/tables/TableManager.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerFactory.h"
#include "economy/market/MarketStandardPriceTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/TextInput.h"

COMPONENT(PlayerCardTool)

void PlayerCardTool::Describe(Fields& f) {
  FIELDS(label_State, uiInput, backCard, frontCard, label_Price);
  METHOD(OnClick_Search);
  METHOD(OnClickEnchantUp);
  METHOD(OnClickEnchantDown);
}

void PlayerCardTool::OnCreate() {
  MarketStandardPriceTBL& prices = MarketStandardPriceTBL::Inst();
  // The price table is registered and loaded here, because `SetSearchNumber` reads it.
  TableManager::Inst().Register(&prices);
  if (prices.Initialize()) return Debug::Log("Table initialize success! : MarketStandardPriceTBL");
  Debug::LogError("Table initialzie failed! : MarketStandardPriceTBL");
}

void PlayerCardTool::OnClick_Search() {
  enchantNum = 1, rankNum = 0, isAwakening = false;
  OnSearch();
}

void PlayerCardTool::OnClickEnchantUp() {
  SetEnchantNum(1);
  OnSearch();
}

void PlayerCardTool::OnClickEnchantDown() {
  SetEnchantNum(0);
  OnSearch();
}

void PlayerCardTool::SetEnchantNum(uint8_t sum) {
  if (sum != 0) {
    // The stages form one chain: enchant up to its maximum, then rank, then awakening. Going down
    // undoes them in reverse. From the highest enchant with rank 0, up gives rank 1 and down
    // returns to rank 0; another down lowers the enchant. At either end the stage stays put.
    if (enchantNum < kMaxEnchant)
      ++enchantNum;
    else if (rankNum < kMaxRank)
      ++rankNum;
    else
      isAwakening = true;
  } else {
    if (isAwakening)
      isAwakening = false;
    else if (rankNum > 0)
      --rankNum;
    else if (enchantNum > 1)
      --enchantNum;
  }
}

bool PlayerCardTool::IsEmptyString() const { return !uiInput->value().empty() && uiInput->value() != "-"; }

void PlayerCardTool::OnSearch() {
  isSearch = true;
  if (!IsEmptyString()) return SetState(State::Ready);
  SetState(State::Search);
  std::optional<int> number = TryParseInt(uiInput->value());
  number ? SetSearchNumber(*number) : SetState(State::Error);
}

void PlayerCardTool::SetSearchNumber(int searchNum) {
  player = PlayerFactory::BuildNewCard(searchNum, enchantNum, rankNum);
  if (!player) return SetState(State::Error);
  player->Set_Awakening(isAwakening);
  for (const Ref<CardUI>& face : {backCard, frontCard}) {
    face->SetActive(true);
    face->Apply(player);
  }
  const MarketStandardPriceData* row = MarketStandardPriceTBL::GetData(player->cardKind(), player->overall());
  // A missing row and a price of 0 look the same: both show a dash.
  int64_t price = row ? row->prices[0] : 0;
  label_Price->SetText(price != 0 ? Manage::Utility::GetMoneyText(price) : "-");
  SetState(State::Finish);
  isSearch = false;
}

void PlayerCardTool::SetState(State state) {
  // The texts follow the order of `State`, which is their index.
  constexpr std::array texts{"Ready", "Searching...", "Error - This item number is not correct", "Finish"};
  label_State->SetText(At(texts, state));
}
