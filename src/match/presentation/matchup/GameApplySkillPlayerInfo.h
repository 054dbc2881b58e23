#pragma once

#include "ui/screens/UIBase.h"

class CardUI;
class MatchSkillInfo;

/// The user-created player whose skill acts on the current pitcher or batter; hidden if there is none.
class GameApplySkillPlayerInfo : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(bool isPitcher);

 private:
  Ref<CardUI> card;
  Ref<MatchSkillInfo> skillInfo;
};
