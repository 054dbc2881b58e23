#pragma once

#include "social/club/community/Board.h"

/// The latest news of the club, newest first.
class NewsFeeds {
 public:
  NESTED_ENUM(FeedType, uint8_t, ClubLevelUp, BuffGet, BuffChange, Donate, Member, Mission, Attendance, PlayerEnchant,
              PlayerGet, NewNotice, MemberLevel, Max)

  struct Feed {
    /// "[12/27 18:05]".
    std::string GetDateString() const { return regDate.ToString("[MM/dd HH:mm]"); }
    // `GetString` and `GetColorString` return nothing for kinds of news that are not shown.
    /// The text for the club's main screen.
    std::string GetString() const;
    /// The text for the list of news and for the ticker on the bottom bar, with the names and values in colour.
    std::string GetColorString() const;

    /// The newer the news, the higher its number.
    int idx = 0;
    FeedType feedType = FeedType::Max;
    std::string who;
    int value_1 = 0, value_2 = 0;
    DateTime regDate = DateTime::Now();
  };

  void Add(Feed feed);

  /// Counts from 0.
  int pageNo = 0;
  bool isLastPage = false;
  std::vector<Feed> lstFeed;
};

struct Community {
  /// Line 0 is the main notice.
  Board notice;
  Board chatting;
  NewsFeeds newsfeed;
  /// The news received last.
  NewsFeeds::Feed mainfeed;
};
