#pragma once

#include "cards/PlayerBase.h"
#include "economy/packs/CardRevealUI.h"
#include "economy/packs/DraftSelectInfo.h"

class Button;
class EffectCardDraft_SE_Result2;
class EffectCardDraft_SE_SelectList;
class Label;

/// A draft: at each step the user picks one of a few cards, until they have as many as the pack grants.
class EffectCardDraft_SE : public CardRevealUI {
 public:
  /// `selCard` is the card that the user has just picked; null if the draft begins or is continued after a restart.
  static Ref<EffectCardDraft_SE> Open(const Net::DraftSelectInfo& info, const Ptr<PlayerBase>& selCard);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Active(const Net::DraftSelectInfo& info, const Ptr<PlayerBase>& selCard);
  /// The cards to pick from, or after the last step all that were picked.
  const CardList& shownCards() const { return seInfo.isEnd() ? seInfo.obtainCards : seInfo.selectCards; }
  void ShowCards();
  void ShowPicks();
  void ShowTexts();
  void ShowEnd();
  void FillSlot(DraftSlotUI& slot, int index) override;
  bool IsClosable() const override;
  void OnRevealed() override;
  void OnClick_Select(int idx);
  void OnClick_Next();

  std::vector<Ref<EffectCardDraft_SE_SelectList>> selectCards;
  Ref<Object> goNext, goResult, goCards;
  Ref<EffectCardDraft_SE_Result2> goResult2;
  Ref<Label> Label_SelectPosition, Label_Step, Label_Auction_Price;
  Ref<Button> button_Next, button_Close;

  /// The draft that is shown, with all cards picked so far.
  Net::DraftSelectInfo seInfo;
  /// The index of the chosen card; -1 for none.
  int selIndex = -1;
  bool isListing_ = false;
};
