#pragma once

#include "net/IProtocol.h"

class TeamCreateScene;

/// Checks the name, creates the team, and goes to the main menu once the new team has been loaded.
class TeamCreateSceneProtocol : public IProtocol {
 public:
  void Initialize(TeamCreateScene& host);
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;

  void OnSend_R_TEAMNAME_CHECK(std::string_view teamName);
  /// Returns 0 if the request is queued, 1 if an earlier one is still unanswered, else -1.
  int OnSend_R_TEAM_CREATE(std::string_view teamName, int teamNo, int nationNo);

 private:
  void OnRecv_A_TEAMNAME_CHECK(PacketRead& in);
  void OnRecv_A_TEAM_CREATE(PacketRead& in);

  TeamCreateScene* scene = nullptr;
};
