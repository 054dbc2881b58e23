#pragma once

#include "ui/screens/UIBase.h"

class CardUI;
class Label;
namespace Match {
struct HRDerbyPlayerEx;
struct HRDerbyRound;
struct HRDerbyRounds;
}  // namespace Match

/// One match of two batters in the bracket of the home run derby. A layout may leave out the cards of batters whom it
/// already shows as winners of the round before.
class HRDerbyRoundUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows who meets in the pairing, without a result.
  void ApplyRound(Ptr<Match::HRDerbyRound> round);
  /// Shows the home runs of a settled pairing, and lights the winner's line in the bracket. With `isAnim` the home runs
  /// are animated, and the line stays dark until `ShowWinner` is called.
  void RefreshResult(bool isAnim) const;
  void ShowWinner() const;

  int roundNo = 0, matchNo = 0;

 private:
  using Side = Ptr<Match::HRDerbyPlayerEx>;

  struct RoundPlayerUI {
    void Describe(Fields& f);
    void ApplyPlayerInfo(const Side& side) const;
    void ApplyRoundResult(const Side& side, bool isAnim) const;

    Ref<CardUI> card;
    Ref<Object> root_MyMark, line_Active, root_HRCount;
    Ref<Label> label_HRCount;
  };
  struct RoundResultUI {
    void Describe(Fields& f);
    void ApplyResult(const Side& winner) const;

    Ref<CardUI> card;
    Ref<Object> root_deco, root_result, root_UserVictory;
  };

  RoundPlayerUI awayPlayerInfo, homePlayerInfo;
  RoundResultUI resultUI;
  Ptr<Match::HRDerbyRound> hrRound;
};

/// The derby's bracket.
class HRDerbyRoundUIs : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the whole bracket at once, with all results or with none.
  void ApplyRounds(const Match::HRDerbyRounds& rounds, bool isResult);
  /// Reveals the finished rounds one after another.
  void ApplyRounds(const Match::HRDerbyRounds& rounds);

 protected:
  void OnUpdate() override;

 private:
  void BeginRound(int noRound);

  std::vector<Ref<HRDerbyRoundUI>> uiRounds;
  /// How many seconds it takes to reveal a round, and how many are left for the current one.
  float aniTime = 1, timeLeft = 0;
  /// The round that is being revealed (0 for none), and the last one to reveal.
  int noAniRound = 0, noSetRound = 0;
};
