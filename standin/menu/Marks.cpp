#include "standin/menu/Marks.h"

#include "standin/Answer.h"

void StandIn::SendMarks(Session& session, const std::map<int, int>& marks) {
  session.Send(PROTOCOL_TYPE::E_CONTENTS_NOTIFY_EX, Counted<uint8_t>(marks, [](PacketWriter& out, const auto& mark) {
                 out.Write(uint8_t(mark.first), int16_t(mark.second));
               }));
}
