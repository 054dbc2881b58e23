#pragma once

#include "team/growth/effects/GrowthEffect.h"

class ADButtonUI;
class CardUI;
class EnchantMarkUI;
class EventPriceUI;
class Label;
class PlayerBase;

/// What the user can do after an enchant (the attempt to raise a card's level). A button without its callback is not
/// offered.
struct EnchantFollowUps {
  /// After a success, leads to training; after a failure, to the offer to get the lost level back.
  Callback<> action;
  /// The discount on getting the lost level back, in percent.
  int evtRate = 0;
  Callback<> onOpenTeamDeck, onClickAD;
};

/// Shows the result of an enchant: the card charges up, and then success or failure appears.
class EffectPlayerEnchant : public GrowthEffect {
 public:
  // The card before and after the last attempt, for what the user does next.
  static inline Ptr<PlayerBase> prevPlayer, curPlayer;
  static inline int64_t restorePrice = 0;

  static Ref<EffectPlayerEnchant> Open(const Ptr<PlayerBase>& pb_prev, const Ptr<PlayerBase>& pb_cur, int trainingPoint,
                                       bool success, EnchantFollowUps followUps = {});

  void Describe(Fields& f) override;

 private:
  void ShowVerdict(int trainingPoint);
  void ShowOffers();

  void OnFinish_EnchantStartAni();
  void OnClick_Action() { Leave(followUps_.action); }
  void OnClick_Close() { Leave(followUps_.onOpenTeamDeck); }
  void OnClickAD();
  void OnClickFreeAD();

  Ref<CardUI> card_Player, card_New;
  Ref<EnchantMarkUI> mark_Old, mark_New;
  std::vector<Ref<Object>> group_Success, group_Fail;
  Ref<Label> label_EnchantResult, label_Notice, label_TrainingPointValue, label_Evt_TP;
  Ref<Object> goTraining, goRestore;
  Ref<EventPriceUI> restoreCost;
  Ref<ADButtonUI> btn_AD;
  bool isSuccess = false;
  EnchantFollowUps followUps_;
};
