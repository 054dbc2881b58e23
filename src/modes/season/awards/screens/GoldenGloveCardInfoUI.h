#pragma once

#include "engine/scene/Component.h"
#include "modes/season/awards/AwardTypes.h"

class CardUI;
class Label;

/// One position on a picture of the field, with the player who holds its golden glove.
class AwardSlotUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// Hides the position if nobody holds its award.
  void Apply();

 private:
  Season::PlayerAwardType awardType{};
  Ref<CardUI> cardItem;
  Ref<Label> label_Position;
  Ref<Object> myTeamMark;
};

/// The holders of the ten golden gloves, which go to the best player of each position, on a picture of the field.
class GoldenGloveCardInfoUI : public Component {
 public:
  void Describe(Fields& f) override;
  void ApplyCardInfo();

 private:
  std::vector<Ref<AwardSlotUI>> awardSlots;
};
