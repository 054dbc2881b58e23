#include "net/SceneAnswer.h"

#include "engine/base/EmptyError.h"
#include "net/Request.h"
#include "net/g_NetManager.h"

namespace Net {

bool AnswerBase::TakeAnywhere(MessageId id, PacketRead& in) {
  const AnswerBase* answer = Find<AnswerAnywhere>(id);
  if (answer) answer->TakeWithoutScene(in);
  return answer != nullptr;
}

void AnswerBase::TakeLate(MessageId id, PacketRead& in) {
  bool isAnswer = g_NetManager::IsAnswer(id);
  if (isAnswer) Answered(MessageId(id.value - 1));
  const AnswerBase* answer = Find<AnswerBase>(id);
  if (!answer)
    return Log::Warning("##Network : nothing handles {0}; write a SCENE_ANSWER or an ANSWER_ANYWHERE", id.name());
  if (!isAnswer) return Log::Info("##Network : {0} was for another scene", id.name());
  try {
    answer->TakeWithoutScene(in);
  } catch (const EmptyError&) {
    Log::Info("##Network : {0} came after its scene was left", id.name());
  }
}

}  // namespace Net
