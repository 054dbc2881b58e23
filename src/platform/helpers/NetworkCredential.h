#pragma once

/// A login on another machine.
struct NetworkCredential {
  std::string userName, password;
};
