#pragma once

class LineupBoxSetInfo;
class Toggle;

/// The tabs of a read-only lineup: pitchers and batters, and if the game uses both batting orders, those with and
/// without a designated hitter.
struct LineupToggleGroupUI {
  void Describe(Fields& f);
  void Apply(const LineupBoxSetInfo& setInfo);
  void SetToggleDH(bool isDH);

  Ref<Toggle> toggle_Pitcher, toggle_Batter, toggle_DHo, toggle_DHx;
};
