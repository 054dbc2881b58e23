#pragma once

#include "cards/widgets/PlayerStatUI.h"
#include "engine/ui/Sprite.h"

enum class PositionPenaltyType : int;
namespace Match {
class Player;
}

namespace Unit {

/// Seven stats of two players side by side, with the better and the worse one marked; either player may be missing.
class PlayerStatCompareUI : public UIBase {
 public:
  using PlayerStat = UnitEnum::PlayerStat;

  struct StatItem {
    void SetStat(int value) const;
    void SetCompare(int result) const;

    Ref<Label> label_StatValue;
    Color color_None, color_Normal, color_Higher, color_Lower;
    Ref<Sprite> sprite_Higher, sprite_Lower;
    RECORD_FIELDS(label_StatValue, color_None, color_Normal, color_Higher, color_Lower, sprite_Higher, sprite_Lower)
  };

  struct CompareItem {
    void Apply(const Ptr<PlayerBase>& left, const Ptr<PlayerBase>& right) const;
    void Apply(Match::Player* left, Match::Player* right, PlayerPosition position) const;
    void Apply(PlayerStat stat, const Ptr<PlayerBase>& left, const Ptr<PlayerBase>& right);
    void Apply(PlayerStat stat, Match::Player* left, Match::Player* right, PlayerPosition position);
    void SetType(PlayerStat stat) { enum_Stat = stat; }
    void SetStatName() const;
    void Reset() const { Show(0, 0); }
    PlayerPosition GetPosition(const Match::Player* left, const Match::Player* right, bool isLeft) const;

    /// 1 if the left value is higher, -1 if the right one is; 0 if they are equal, or if one is missing.
    static int Compare(int left, int right);
    /// The value that the stat would have if the player played at `position`. `P` stands for a pitcher's current role
    /// as a starter, reliever or closer.
    static int GetStatus(Match::Player& player, PlayerAddStat stat, PlayerPosition position);
    static float GetPitchStatAVG(const Match::Player& player, PlayerAddStat stat, PlayerPosition position);
    static float GetPositionPenalty(int positionStat, PositionPenaltyType type);

    PlayerStat enum_Stat{};
    Ref<Label> label_StatName;
    StatItem item_LStat, item_RStat;
    RECORD_FIELDS(enum_Stat, label_StatName, item_LStat, item_RStat)

   private:
    void Show(int left, int right) const;
  };

  void Describe(Fields& f) override { FIELD(item_Compare); }
  void Init() override { Reset(); }
  void Reset();

  // The overloads with `isPitcher` also choose the stats that the rows show.
  void Apply(const Ptr<PlayerBase>& left, const Ptr<PlayerBase>& right);
  void Apply(const Ptr<PlayerBase>& left, const Ptr<PlayerBase>& right, bool isPitcher);
  void Apply(Match::Player* left, Match::Player* right, PlayerPosition position);
  void Apply(Match::Player* left, Match::Player* right, bool isPitcher, PlayerPosition position);

  std::array<CompareItem, 7> item_Compare;

 protected:
  void OnCreate() override { Init(); }

 private:
  void SetTypes(bool isPitcher);
};

}  // namespace Unit
