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
  /// Nobody is looked for any more.
  void OnReconnected() override;

 protected:
  /// False, and he is told so, while the user may not play.
  static bool CheckPenalty(const VersusInfo& info);
  /// Starts the search for an opponent if he may play and can pay.
  static void OnMatchJoin(VersusInfo& info, bool isAD);
  virtual void OnTicketRefilled() {}
  /// Asks for what is shown: it may be another week's, or have changed while the user was away.
  virtual void MakeFresh() {}

  Ref<VersusTopbarBoxUI> uiTopBarBox;

 private:
  /// Opens the box in which he waits.
  static void OnStartMatch(const VersusSetInfo& choices);
  void UpdateTicketInfo();
  void WatchWeek();

  /// Not before this is the end of a week asked about again.
  ExpireTimer nextWeekCheck_;
};
