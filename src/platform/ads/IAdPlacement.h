#pragma once

/// A scene that offers the user a rewarded advert from time to time: the main menu, the mailbox, the missions.
class IAdPlacement {
 public:
  virtual ~IAdPlacement() = default;

  /// Called after an advert was rewarded, when the wait for the next one has changed.
  virtual void ADRefresh() = 0;
};
