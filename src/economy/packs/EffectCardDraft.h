#pragma once

#include "cards/PlayerBase.h"
#include "economy/packs/CardRevealUI.h"

class Button;
class StaffBase;
class UITweenNumber;

/// Shows the cards that came out of packs, page by page, and what the players are worth.
class EffectCardDraft : public CardRevealUI {
 public:
  using StaffList = std::vector<Ptr<StaffBase>>;

  // `openItemID` decides which wrapper is torn open.
  static Ref<EffectCardDraft> Open(const CardList& obtainCards, int openItemID = 0);
  static Ref<EffectCardDraft> Open(const StaffList& obtainCards, int openItemID = 0);

  void Describe(Fields& f) override;

 private:
  static Ref<EffectCardDraft> Open(const CardList& players, const StaffList& staff, int openItemID);
  void Begin(CardList players, StaffList staff, int openItemID);
  void ShowPage(std::string_view clip);
  bool hasMore() const { return !pbList.empty() || !staffList.empty(); }
  bool IsClosable() const override { return CardRevealUI::IsClosable() && !hasMore(); }
  void FillSlot(DraftSlotUI& slot, int index) override;
  void OnTurnedUp(DraftSlotUI& slot) override;
  void OnRevealed() override;
  void OnClick_Next();

  Ref<Object> AuctionGroup;
  Ref<UITweenNumber> Label_Auction_Price;
  Ref<Button> button_Close, button_Next;
  /// The players or the staff still to be shown; the other list is empty.
  CardList pbList;
  StaffList staffList;
  int64_t totalPrice = 0;
};
