#include "modes/season/messages/SeasonSceneProtocol.h"

#include "shell/global/GlobalProtocol.h"

// Partial: nothing is sent yet.
bool SeasonSceneProtocol::Initialize(IScene&) { return Listen(), true; }
void SeasonSceneProtocol::Destroy() { IProtocol::Destroy(); }
void SeasonSceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) { GlobalProtocol::OnRecvMessage(id, in); }
void SeasonSceneProtocol::OnSend_R_SEASON_INFO() {}
void SeasonSceneProtocol::OnSend_R_SEASON_LIST() {}
void SeasonSceneProtocol::OnSend_R_SEASON_START(const SeasonSetInfo&) {}
void SeasonSceneProtocol::OnSend_R_SEASON_RECORD_I() {}
void SeasonSceneProtocol::OnSend_R_SEASON_RECORD_AI() {}
void SeasonSceneProtocol::OnSend_R_SEASON_ROUND() {}
void SeasonSceneProtocol::OnSend_R_SEASON_MISSION_LIST() {}
void SeasonSceneProtocol::OnSend_R_SEASON_CONDITION(int, const std::vector<int>&) {}
void SeasonSceneProtocol::OnSend_R_SEASON_STAMINA(int, const std::vector<int>&) {}
void SeasonSceneProtocol::OnSend_R_SEASON_MATCHSTART(const Season::MatchStartRequest&) {}
void SeasonSceneProtocol::OnSend_R_SEASON_ONGAME_LOAD() {}
void SeasonSceneProtocol::OnSend_R_SEASON_MATCHEND() {}
void SeasonSceneProtocol::OnSend_R_SEASON_BREAKTIME() {}
void SeasonSceneProtocol::OnSend_N_SEASON_MATCHEND(int) {}
void SeasonSceneProtocol::OnSend_R_SEASON_REWARD() {}
void SeasonSceneProtocol::OnSend_R_SEASON_POSTSEASON_INFO() {}
void SeasonSceneProtocol::OnSend_R_SEASON_POSTSEASON_SIMULATION(SeasonSeries, int) {}
void SeasonSceneProtocol::OnSend_R_SEASON_POSTSEASON_MATCHSTART(const Season::MatchStartRequest&) {}
void SeasonSceneProtocol::OnSend_R_SEASON_POSTSEASON_MATCHEND() {}
void SeasonSceneProtocol::OnSend_R_SEASON_POSTSEASON_REWARD() {}
void SeasonSceneProtocol::OnSend_R_SEASON_END() {}
void SeasonSceneProtocol::OnSend_R_SEASON_EXIT() {}
