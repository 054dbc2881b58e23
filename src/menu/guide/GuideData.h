#pragma once

/// The key of a help guide.
// Partial: only what the login, the main menu and the card screens need.
struct GuideData {
  bool operator==(const GuideData&) const = default;

  int mainScene = 0, subScene = 0;
};
