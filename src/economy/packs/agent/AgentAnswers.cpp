/*
 * Handles the three answers about an agent's offer in the same way: read it into fresh objects,
 * show a refusal as text, or open MegaCardDraft with the result. Opening passes false for a mere
 * look at the offer and true after a start or a redraw.
 */
#include "economy/packs/agent/AgentMessages.h"
#include "economy/packs/agent/MegaCardDraft.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "ui/bars/MainTopUI.h"

using namespace Net;

constexpr StringId kOfferEnded{936553}, kOfferRunning{936556};

ANSWER_ANYWHERE(A_AGENT_INFO) {
  DraftAgentInfo info;
  Ptr<GoodsData> goods;
  Result result = GProtocol::OnRecv_A_AGENT_INFO(in, info, goods);
  if (!result.isOK()) return Refuse(result, {{GProtocol::AgentRefusal::Ended, kOfferEnded}});
  MegaCardDraft::Open(info, goods, false);
}

ANSWER_ANYWHERE(A_AGENT_START) {
  using enum GProtocol::AgentStartRefusal;
  DraftAgentInfo info;
  Ptr<GoodsData> goods;
  Result result = GProtocol::OnRecv_A_AGENT_START(in, info, goods);
  // Starting has its own codes: 1 is Running here but Ended in AgentRefusal, so the two enums
  // can't be exchanged.
  if (!result.isOK()) return Refuse(result, {{Running, kOfferRunning}, {Ended, kOfferEnded}});
  MegaCardDraft::Open(info, goods, true);
}

ANSWER_ANYWHERE(A_AGENT_UPDATE) {
  DraftAgentInfo info;
  Ptr<GoodsData> goods;
  Result result = GProtocol::OnRecv_A_AGENT_UPDATE(in, info, goods);
  if (!result.isOK()) {
    using enum GProtocol::AgentRefusal;
    constexpr StringId kNoRedraws{936554}, kTooManyProtected{936555}, kNotPaid{970803};
    // Ended has no entry of its own and falls under kAnyOther.
    return Refuse(result, {{NoRedraws, kNoRedraws},
                           {TooManyProtected, kTooManyProtected},
                           {NotPaid, kNotPaid},
                           {kAnyOther, kOfferEnded}});
  }
  // The parser has already applied the new balances, so the bar can show them now.
  MainTopUI::RefreshMyMoney();
  MegaCardDraft::Open(info, goods, true);
}
