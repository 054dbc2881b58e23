/*
 * Takes a typed line out of its input and checks its length.
 */
#include "social/club/community/WrittenLine.h"

#include "engine/ui/TextInput.h"
#include "ui/boxes/MessageUI.h"

namespace Club {

std::string TakeLine(const Ref<TextInput>& input, const Text& tooLong) {
  constexpr int kLongestLine = 60;
  std::string line = Replace(input->value(), "\n", " ");
  input->SetQuietly("");
  // The length is counted in UTF-16 units, so most emoji count as two. Exactly 60 units still
  // pass.
  if (Count(ToUtf16(line)) <= kLongestLine) return line;
  MessageUI::Active(tooLong);
  return {};
}

}  // namespace Club
