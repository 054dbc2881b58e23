/*
 * Handles the server's three answers about the card agent: each is parsed into an offer, then
 * either refused with a message for its result code or opened on screen. Codes are per answer: 1
 * means an ended offer for A_AGENT_INFO, but a running one for A_AGENT_START.
 */
#include "economy/gacha/agent/AgentMessages.h"
#include "economy/gacha/agent/MegaCardDraft.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "ui/bars/MainTopUI.h"

using namespace Net;

constexpr StringId kOfferEnded{936553}, kOfferRunning{936556};

ANSWER_ANYWHERE(A_AGENT_INFO) {
  DraftAgentInfo info;
  Ptr<GoodsData> goods;
  Result result = GProtocol::OnRecv_A_AGENT_INFO(in, info, goods);
  if (!result.isOK()) return Refuse(result, {{1, kOfferEnded}});
  // False here, as the user merely looks at the offer again; the other two answers bring a hand to
  // turn up.
  MegaCardDraft::Open(info, goods, false);
}

ANSWER_ANYWHERE(A_AGENT_START) {
  DraftAgentInfo info;
  Ptr<GoodsData> goods;
  Result result = GProtocol::OnRecv_A_AGENT_START(in, info, goods);
  if (!result.isOK()) return Refuse(result, {{1, kOfferRunning}, {2, kOfferEnded}});
  MegaCardDraft::Open(info, goods, true);
}

ANSWER_ANYWHERE(A_AGENT_UPDATE) {
  DraftAgentInfo info;
  Ptr<GoodsData> goods;
  Result result = GProtocol::OnRecv_A_AGENT_UPDATE(in, info, goods);
  if (!result.isOK()) {
    constexpr StringId kNoRedraws{936554}, kTooManyProtected{936555}, kNotPaid{970803};
    return Refuse(result, {{2, kNoRedraws}, {3, kTooManyProtected}, {5, kNotPaid}, {kAnyOther, kOfferEnded}});
  }
  MainTopUI::RefreshMyMoney();
  MegaCardDraft::Open(info, goods, true);
}
