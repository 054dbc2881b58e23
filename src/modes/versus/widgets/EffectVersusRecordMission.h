#pragma once

/// Reveals the new record mission of the current mode.
// Partial: ends at once, without a picture.
class EffectVersusRecordMission {
 public:
  static void Open() { Close(); }
  static void OpenEff() { Open(); }
  static void Close();
};
