#include "social/club/ClubRefusals.h"
#include "social/club/ranking/ClubTopRankBoxUI.h"
#include "social/club/scene/ClubScene.h"

SCENE_ANSWER(ClubScene, A_CLUB_TOP_RANK) {
  using enum Net::GProtocol::TopRankRefusal;
  Net::GProtocol::Top100Info ranking;
  Net::Result result = Net::GProtocol::OnRecv_A_CLUB_TOP_RANK(in, ranking);
  if (result.isOK() || result == NobodyRanked) return ClubTopRankBoxUI::RefreshBox(std::move(ranking));
  if (!Club::IsForAll(result)) ClubTopRankBoxUI::Close();
  Club::Refuse(result);
}
