#pragma once

class LineupBoxSetInfo;
class Toggle;

/// The tabs of a read-only lineup: pitchers or batters, and perhaps with or without designated hitter.
struct LineupToggleGroupUI {
  void Describe(Fields& f);
  void Apply(const LineupBoxSetInfo& setInfo);
  void SetToggleDH(bool isDH);

  Ref<Toggle> toggle_Pitcher, toggle_Batter, toggle_DHo, toggle_DHx;
};
