#pragma once

#include "ui/controls/DetailButton.h"

class Button;
class CardEquipment;
class Label;
class PlayerBase;
class Sprite;
class ToolTip;
class TrainingPhaseUI;

/// Six facts of a card, each with a button that leads to where it is changed.
class PlayerDetailStateUI : public Component {
 public:
  NESTED_ENUM(Type, int, Price, Equip, Skill, Enchant, Training, PlayStyle, Max)
  /// Callers pass one of these as `DetailButton::typeNo`. Although they are bits, any value except `None` enables all
  /// six buttons.
  NESTED_ENUM(btnType, int, None = 0, Price = 1, Equip = 2, Skill = 4, Enchant = 8, Training = 16, PlayStyle = 32,
              Max = 63)

  static int GetUsedSlotCount(const CardEquipment* equipment);

  void Describe(Fields& f) override;
  void Apply(const Ptr<PlayerBase>& card, bool isMine, DetailBox::DetailButton detailButton, bool isCompare);
  /// Shows a card of that roster.
  void Apply(const Ptr<PlayerBase>& card, bool isMine, int roster, bool force);
  void Adjust(bool isCompare);
  void SetPrice(bool isCompare);

  /// Disables all buttons unless `isMine` and `force` are true. Even then the price's button stays disabled in the
  /// market, and those of price, enchant and training for a user-created player.
  void SetButtonEnable(bool isMine, bool isCreated, bool force);
  void SetButtonEnable(bool isMine, bool force) { SetButtonEnable(isMine, false, force); }
  void SetButtonEnable(bool isMine, DetailBox::DetailButton detailButton, bool isCreated = false) {
    SetButtonEnable(isMine, isCreated, detailButton.isEnable());
  }

  void OnPrice();
  void OnEquip();
  void OnSkill();
  void OnPlayStyle();
  void OnEnchant();
  void OnTraining();
  void OnEnchant_Roster();
  void OnTraining_Roster();

 private:
  void OnCreate() override;
  void SetSkill();
  void SetEquip();
  void SetTraining();
  void SetUpgrade();
  void SetPlayStyle();
  /// Plays the sound of a click; false if no card is shown.
  bool Clicked() const;
  int FirstRosterOfCard() const;
  int ShownRosterOfCard() const;

  // Indexed by `Type`.
  std::array<Ref<Label>, 6> label, label_value;
  std::array<Ref<Button>, 6> Btn;
  Ref<ToolTip> tooltip;
  Ref<TrainingPhaseUI> uiTrainingPhase;
  Ref<Sprite> sprite_PlayStyle;
  Ptr<PlayerBase> player;
  int rosterNo = 0;
};
