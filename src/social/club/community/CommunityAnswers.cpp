// What the user sees of the club server's answers.

#include "social/club/ClubRefusals.h"
#include "social/club/community/CommunityMessages.h"
#include "social/club/house/ClubMainScene.h"
#include "social/club/scene/ClubScene.h"

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_COMMUNITY_INFO) {
  Net::Result result = Net::GProtocol::OnRecv_A_CLUB_COMMUNITY_INFO(in);
  if (!result.isOK()) return Club::Refuse(result);
  if (auto house = scene->Shown<ClubMainScene>()) house->OnLoaded();
}
