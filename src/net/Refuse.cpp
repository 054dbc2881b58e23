#include "net/Refuse.h"

#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

namespace Net {
namespace {

constexpr StringId kTryAgain{933110};

const Refusal* Find(Result result, std::initializer_list<Refusal> texts) {
  auto row = std::ranges::find(texts, result.server(), &Refusal::code);
  if (row == texts.end()) row = std::ranges::find(texts, kAnyOther, &Refusal::code);
  return row == texts.end() ? nullptr : row;
}

void TellUnexplained(Result result, std::source_location where) {
  Log::Error("#Network : refused with {0} ({1}:{2})", result.ToString(), where.file_name(), where.line());
  MessageUI::ActiveBriefly(kTryAgain);
}

}  // namespace

void Refuse(Result result, std::initializer_list<Refusal> texts, std::source_location where) {
  const Refusal* refusal = Find(result, texts);
  if (!refusal) return TellUnexplained(result, where);
  MessageUI::Active(Format(Text(refusal->text).str(), result.code));
}

void RefuseInBox(Result result, std::initializer_list<Refusal> texts, StringId title, std::source_location where) {
  const Refusal* refusal = Find(result, texts);
  if (!refusal) return TellUnexplained(result, where);
  MessageBoxUI::Open({.notiType = refusal->code == kAnyOther ? NotiType::Alert : NotiType::Notification,
                      .title = title == StringId{} ? Text() : title,
                      .msg = Format(Text(refusal->text).str(), result.ToString())});
}

}  // namespace Net
