#pragma once

#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/controls/EffectHelpers.h"
#include "ui/screens/UIBase.h"

struct VersusInfo;

/// A panel that shows, step by step, what a versus match has done to the user's standing.
class GradeSequenceUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(noneResultGroup); }

 protected:
  struct Step {
    virtual ~Step() = default;
    /// Prepares the step, and shows how things stand before its turn.
    virtual void Apply(const VersusInfo&) {}
    virtual void Enter() {}
    /// Called each frame with the real seconds since the step began; true once it is over.
    virtual bool Execute(float seconds) = 0;
  };

  struct ReadyUI : Step {
    bool Execute(float seconds) override { return seconds >= delayTime; }

    float delayTime = 2;
  };

  /// A step that lasts until a clip of its own has ended.
  struct ClipStep : Step {
    void Apply(const VersusInfo&) override;
    bool Execute(float) override { return hasEnded || !aniCheck; }

    Ref<EffectAniCheck> aniCheck;
    bool hasEnded = false;
  };

  /// How many places in the ranking the user has won or lost.
  struct GapRankStepUI : ClipStep {
    void Apply(const VersusInfo& info) override;
    void Enter() override { SetActiveUIs(true); }
    bool Execute(float seconds) override { return !isGapActive() || ClipStep::Execute(seconds); }
    virtual bool isGapActive() const { return currRank > 0 && prevRank > 0; }
    void SetActiveUIs(bool value) const;

    Ref<Label> label_GapRanking, label_NoneRankDesc;
    Ref<Sprite> sprite_ArrowUp, sprite_ArrowDown;
    RECORD_FIELDS(label_GapRanking, label_NoneRankDesc, sprite_ArrowUp, sprite_ArrowDown, aniCheck)
    int prevRank = 0, currRank = 0;
  };

  /// Counts up or down from the user's old place to the new one.
  struct RankingStepUI : Step {
    void Apply(const VersusInfo& info) override;
    bool Execute(float seconds) override;
    void SetRanking(int rank) const;

    Ref<Label> label_Ranking, label_NoneRank;
    Ref<Object> uiTooltip;
    RECORD_FIELDS(label_Ranking, label_NoneRank, uiTooltip)
    int prevRank = 0, currRank = 0;
  };

  /// The emblem of the user's class; the last step of every sequence.
  struct GradeIconStepUI : Step {
    void Apply(const VersusInfo& info) override;
    void Enter() override;
    bool Execute(float) override { return false; }

    Ref<Object> goRoot;
    RankGradeIconUI uiRankGradeIcon;
    RECORD_FIELDS(goRoot, uiRankGradeIcon)
  };

  /// The number to show on the way from `from` to `to`; `progress` goes from 0 to 1.
  static int Counted(int from, int to, float progress);

  /// Starts with the first step, even if another sequence is running.
  void Play(const VersusInfo& info, std::vector<Step*> sequence);
  int stepIndex() const { return current; }

 private:
  void OnUpdate() override;

  Ref<Object> noneResultGroup;
  std::vector<Step*> steps;
  int current = 0;
  float currTime = 0;
};
