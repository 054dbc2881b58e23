#pragma once

#include "engine/scene/Component.h"
#include "modes/season/awards/AwardTypes.h"

class CardUI;
class Label;

/// The place of one golden glove on the field.
class AwardSlotUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// Shows who holds the award, or hides the place if nobody does.
  void Apply();

 private:
  Season::PlayerAwardType awardType{};
  Ref<CardUI> cardItem;
  Ref<Label> label_Position;
  Ref<Object> myTeamMark;
};

/// The holders of the ten golden gloves, where they play.
class GoldenGloveCardInfoUI : public Component {
 public:
  void Describe(Fields& f) override;
  void ApplyCardInfo();

 private:
  std::vector<Ref<AwardSlotUI>> awardSlots;
};
