#pragma once

/// Knows the managers of what belongs to the signed-in user, and has them forget it before somebody signs in.
namespace AccountManagers {

struct Manager {
  void (*initialize)(), (*destroy)();
};

bool Offer(std::string_view name, Manager manager);

/// Every manager as nobody has signed in yet. The tables are there.
void Initialize();
/// Lets go of all that refers to the tables.
void Destroy();

template <class T>
void Begin(T& manager) {
  if constexpr (requires { manager.Initialize(); }) {
    manager.Initialize();
  } else {
    std::destroy_at(&manager);
    std::construct_at(&manager);
  }
}

template <class T>
void End(T& manager) {
  if constexpr (requires { manager.Destroy(); }) {
    manager.Destroy();
  } else if constexpr (requires { manager.Clear(); }) {
    manager.Clear();
  }
}

}  // namespace AccountManagers

/// In the source file of a manager: what it holds belongs to the signed-in user. For the next one it is initialised, or
/// made anew where it has no `Initialize()`. One that wants to be called otherwise says how:
/// `ACCOUNT(CardManager, Initialize(kFirstRoom))`.
#define ACCOUNT(Class, ...)                                                           \
  [[maybe_unused]] static const bool accountOf##Class =                               \
      AccountManagers::Offer(#Class, {[] {                                            \
                                        Class& manager = Class::Inst();               \
                                        __VA_OPT__(return void(manager.__VA_ARGS__);) \
                                        AccountManagers::Begin(manager);              \
                                      },                                              \
                                      [] { AccountManagers::End(Class::Inst()); }});
