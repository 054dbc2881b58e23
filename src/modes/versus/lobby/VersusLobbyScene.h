#pragma once

#include "app/helpers/ExpireTimer.h"
#include "modes/versus/scene/VersusSubScene.h"

class VersusTopbarBoxUI;
struct VersusInfo;
struct VersusSetInfo;

/// A sub-scene from which ranked matches start: its top bar counts down to the season's end and to the next ticket.
class VersusLobbyScene : public VersusSubScene {
 public:
  using VersusSubScene::VersusSubScene;

  void Execute() override;
  void Exit() override;
  /// A lost connection ends the search for an opponent.
  void OnReconnected() override;
  /// Requests the shown data again: a new week may have begun, or the user may have been away.
  virtual void MakeFresh() {}
  /// Tells the user that they have no ticket, and offers the shop.
  static void OfferVersusTickets();

 protected:
  /// If a penalty keeps the user from playing, tells them so and returns false.
  static bool CheckPenalty(const VersusInfo& info);
  /// Starts the search for an opponent if the user may play. This takes a ticket or, with `isAD`, an advert that they
  /// have watched.
  static void OnMatchJoin(VersusInfo& info, bool isAD);
  virtual void OnTicketRefilled() {}

  Ref<VersusTopbarBoxUI> uiTopBarBox;

 private:
  /// Opens the box in which the user waits for an opponent.
  static void OnStartMatch(const VersusSetInfo& choices);
  void UpdateTicketInfo();
  void WatchWeek();

  /// Limits how often the lobby asks for the new week once the old one is over.
  ExpireTimer nextWeekCheck_;
};
