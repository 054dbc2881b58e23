#pragma once

#include "app/tables/Table.h"

struct FriendInviteTBLData {
  int id, needInviteCnt, rewardItemID, rewardValue;
};

/// What the user gets once he has invited so many people from the publisher's platform.
class FriendInviteTBL : public ListTable<FriendInviteTBL, FriendInviteTBLData> {
  FriendInviteTBLData ReadRow(const Row& row) override;
};
