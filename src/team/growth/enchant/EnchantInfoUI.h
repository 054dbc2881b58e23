#pragma once

class Button;
class CardUI;
class EventDiscount;
class Label;
class Picture;
class PlayerBase;
struct EnchantTrainerData;

/// The panel beside the list while materials are chosen: the target, the trainer and the buttons.
class EnchantInfoUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Initialize(Callback<int> onClickTarget);

  /// A full card is offered the attempt, any other the exchange of its materials.
  void SetTargetPlayer(const Ptr<PlayerBase>& player, bool isFull);
  /// Null empties the slot.
  void SelectTrainer(const EnchantTrainerData* data);
  void SetEnableExpBtn(bool isEnable);
  void SetTargetEffect(bool isActive) { go_TargetEffect->SetActive(isActive); }
  void SetMaxEffect(bool isActive) { go_MaxEffect->SetActive(isActive); }

 protected:
  void OnDisable() override;

 private:
  void OnMaxEffectOff() { SetMaxEffect(false); }

  Ref<CardUI> targetCard;
  Ref<Object> go_TargetEffect, go_MaxEffect, go_NoTrainer, go_Ready;
  Ref<Picture> texture_TrainerIcon;
  Ref<EventDiscount> go_Event;
  Ref<Button> btn_Enchant, btn_ExpExchange;
};
