#pragma once

#include "cards/AddStatData.h"

class Label;
class PlayerBase;
class Sprite;

/// Seven stats of a card, each with a bonus and with the value that includes this bonus.
class PlayerBuffStatUI : public Component {
 public:
  NESTED_ENUM(Type, int, previewpopup, equipment)

  // The stat that a kind of bonus raises, and the row that shows this stat. If the bonus raises several stats, the
  // first stat of batters stands for them.
  static PlayerAddStat ConvertTypeToStat(AddStatType type);
  static int ConvertTypeToIndex(AddStatType type);

  void Describe(Fields& f) override;
  /// Empties the rows, and labels them with the stats of a pitcher or of a batter.
  void ApplyPlayer(const Ptr<PlayerBase>& pBase);
  void SetDef();
  // Without `statUnit` there is no bonus.
  void SetAddStat(const Ptr<PlayerBase>& card, const StatUnit* statUnit);
  void SetAddStat(const StatUnit* statUnit, bool bPitcher);
  void SetUI(int index, const AddStatData& data);

 private:
  static constexpr int kRows = 7;

  void OnCreate() override;
  void SetBuffStat(int index, int bonus, int total);

  Type UItype = Type::previewpopup;
  std::array<Ref<Object>, kRows> statItem;
  std::array<Ref<Sprite>, kRows> stateColor;
  std::array<Ref<Label>, kRows> itemValue, buffaddValue;
  std::array<Vec3, 2> position{};
  Ptr<PlayerBase> player;
};
