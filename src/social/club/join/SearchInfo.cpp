/*
 * Keeps the state of the club search between requests and answers. OnSearch, OnNextPage and OnShow
 * send a request and set isRefresh, by which Take later decides whether the answer replaces the
 * list or extends it. The same list holds search results, sent requests or invitations, as
 * searchState tells.
 */
#include "social/club/join/SearchInfo.h"

#include "social/club/ClubManager.h"
#include "social/club/join/JoinMessages.h"

namespace Club {

void SearchInfo::Reset() {
  // Both counts come from the server and do not depend on the search settings, so they outlive the
  // reset.
  auto [sent, invited] = std::pair(joinSendCount, inviteCount);
  *this = {};
  joinSendCount = sent;
  inviteCount = invited;
}

void SearchInfo::OnDefault() {
  // Keeps the old clubs in view until the answer comes; Reset would empty the list at once.
  List shown = std::move(lstResult);
  Reset();
  lstResult = std::move(shown);
  OnSearch();
}

void SearchInfo::OnSearch() {
  searchState = SearchState::Normal;
  pageNO = 0;
  isRefresh = true;
  Ask(pageNO);
}

void SearchInfo::OnNextPage() {
  constexpr int kShortestFullPage = 10;
  // Fewer than 10 clubs cannot be a full page, so no other page follows.
  if (searchState != SearchState::Normal || isLastPage || Count(lstResult) < kShortestFullPage) return;
  // This fails while an earlier request for a page is still unanswered.
  if (!Ask(pageNO + 1)) return;
  isRefresh = false;
  // Rises only once the request is out; otherwise a failed attempt would skip a page.
  ++pageNO;
}

void SearchInfo::OnShow(SearchState state) {
  searchState = state;
  isRefresh = true;
  state == SearchState::JoinSend ? Net::GProtocol::OnSend_R_CLUB_JOIN_SEND_INFO()
                                 : Net::GProtocol::OnSend_R_CLUB_INVITE_RECV_INFO();
}

bool SearchInfo::Ask(int page) const {
  constexpr uint8_t kAnyLevel = 0;
  JoinType wanted = filterType == FilterType::JM_Sign   ? JoinType::Signup
                    : filterType == FilterType::JM_Free ? JoinType::Auto
                                                        : JoinType::All;
  return Net::GProtocol::OnSend_R_CLUB_SEARCH(clubName, kAnyLevel, uint8_t(wanted), uint8_t(sortType), uint8_t(page))
      .isOK();
}

void SearchInfo::Take(Page page) {
  if (isRefresh) lstResult.clear();
  for (Ptr<ClubSearch>& club : page.clubs) {
    // A club can move to a later page between two requests and arrive again; the entry already
    // held stays.
    if (!FindIf(lstResult, [&](const auto& held) { return held->clubKey() == club->clubKey(); }))
      lstResult.push_back(std::move(club));
  }
  joinSendCount = page.joinSendCount;
  inviteCount = page.inviteCount;
  isLastPage = page.isLast;
}

void SearchInfo::OnWait(int clubKey) {
  for (const auto& club : lstResult) {
    if (club->clubKey() == clubKey) club->isWait = true;
  }
  ++joinSendCount;
}

bool SearchInfo::OnWithdrawn(int clubKey) {
  joinSendCount = std::max(0, joinSendCount - 1);
  // In the user's own lists the row goes away, while in search results the club stays and only
  // loses its mark.
  if (searchState != SearchState::Normal) {
    std::erase_if(lstResult, [&](const auto& club) { return club->clubKey() == clubKey; });
  }
  for (const auto& club : lstResult) {
    if (club->clubKey() == clubKey) club->isWait = false;
  }
  if (lstResult.empty()) OnSearch();
  return !lstResult.empty();
}

SearchInfo::List SearchInfo::Shown() const {
  // The filter applies to search results only; the user's requests and invitations are shown in
  // full.
  if (searchState != SearchState::Normal) return lstResult;
  List shown;
  std::ranges::copy_if(lstResult, std::back_inserter(shown), [this](const auto& club) {
    if (filterType == FilterType::JM_Sign) return club->clubBase.joinType == JoinType::Signup;
    return filterType != FilterType::JM_Free || club->clubBase.joinType == JoinType::Auto;
  });
  return shown;
}

SearchInfo& Search() { return ClubManager::Inst().searchInfo; }

}  // namespace Club
