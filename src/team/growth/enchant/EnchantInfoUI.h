#pragma once

class Button;
class CardUI;
class EventDiscount;
class Label;
class Picture;
class PlayerBase;
struct EnchantTrainerData;

/// An enchant tries to raise the level of a card, the target, with materials that the user gives up. This panel shows
/// the target, the trainer (an item that raises the chance) and the buttons.
class EnchantInfoUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Initialize(Callback<int> onClickTarget);

  /// `isFull` says whether the target has all the experience that an attempt needs. Then the button for the attempt is
  /// shown, otherwise the one that turns the materials into experience.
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
