#pragma once

// What a feature does with a message stands in one of its .cpp files, and nowhere else:
//
//   SCENE_ANSWER(MailBoxScene, A_MAIL_LIST) {
//     std::vector<Mail> mails;
//     Result result = GProtocol::OnRecv_A_MAIL_LIST(in, mails);  // Reads the body and changes the managers.
//     if (!result.isOK()) return Refuse(result, {{MailRefusal::Gone, kGone}});
//     scene->Refresh();
//   }
//
// `ANSWER_ANYWHERE(E_NOTICE)` takes a message in whatever scene it comes. Ids of the other servers are written out:
// `PROTOCOL_TYPE_CX::A_CLUB_CHAT`.
//
// An answer may come after the user has left its scene. It is still handled, because it may bring something that the
// user has paid for. But then `scene` is empty, so the first use of `scene` throws, which only ends the function. So
// first read the body, then refresh the top and the bottom bar, and ask `if (scene)` before showing a box.
// Any other message to a scene that was left is dropped.

#include "net/NetworkTypes.h"
#include "net/PacketRead.h"

namespace Net {

/// A function that takes one message, found by the message's id.
class AnswerBase {
 public:
  AnswerBase(MessageId id) : id(id), next(first) { first = this; }
  virtual ~AnswerBase() = default;

  /// Hands over a message of any scene; false when nothing is registered for it.
  static bool TakeAnywhere(MessageId id, PacketRead& in);
  /// Takes a message that nobody else has taken, such as one for a scene that was left. An answer is handed over
  /// without its scene, and no longer counts as awaited. Any other message is only logged.
  static void TakeLate(MessageId id, PacketRead& in);

 protected:
  template <class Kind>
  static const Kind* Find(MessageId id) {
    for (const AnswerBase* answer = first; answer; answer = answer->next) {
      if (auto* found = answer->id == id ? dynamic_cast<const Kind*>(answer) : nullptr) return found;
    }
    return nullptr;
  }

 private:
  virtual void TakeWithoutScene(PacketRead& in) const = 0;

  MessageId id;
  const AnswerBase* next;
  static inline const AnswerBase* first = nullptr;
};

template <class Scene>
class SceneAnswer : public AnswerBase {
 public:
  using Function = void (*)(Ref<Scene> scene, PacketRead& in);

  SceneAnswer(MessageId id, Function function) : AnswerBase(id), function(function) {}

  /// False when the scene has no answer to this message.
  static bool Take(const Ref<Scene>& scene, MessageId id, PacketRead& in) {
    auto* answer = Find<SceneAnswer>(id);
    if (answer) answer->function(scene, in);
    return answer != nullptr;
  }

 private:
  void TakeWithoutScene(PacketRead& in) const override { function({}, in); }

  Function function;
};

class AnswerAnywhere : public AnswerBase {
 public:
  using Function = void (*)(PacketRead& in);

  AnswerAnywhere(MessageId id, Function function) : AnswerBase(id), function(function) {}

 private:
  void TakeWithoutScene(PacketRead& in) const override { function(in); }

  Function function;
};

}  // namespace Net

#define SCENE_ANSWER(Scene, id)                                                                \
  ANSWER_NUMBERED(Net::SceneAnswer<Scene>, id, __COUNTER__, [[maybe_unused]] Ref<Scene> scene, \
                  [[maybe_unused]] PacketRead& in)
#define ANSWER_ANYWHERE(id) ANSWER_NUMBERED(Net::AnswerAnywhere, id, __COUNTER__, [[maybe_unused]] PacketRead& in)
#define ANSWER_NUMBERED(...) REGISTER_ANSWER(__VA_ARGS__)
#define REGISTER_ANSWER(Kind, id, number, ...) \
  static void OnRecv##number(__VA_ARGS__);     \
  static const Kind answer##number(            \
      [] {                                     \
        using enum PROTOCOL_TYPE;              \
        return MessageId(id);                  \
      }(),                                     \
      &OnRecv##number);                        \
  static void OnRecv##number(__VA_ARGS__)
