/*
 * Ties the animation states of one group to a player. Subclasses register state names with
 * `AddHash` or `Named`, which hash them below the group's path, so that the hashes can be compared
 * with the full path hash of the state that is playing. `Initialize` has to supply the player
 * first: until then `isInMatch` is false and the move methods shift only the model.
 */
#include "match/actors/PlayerStateMachineBase.h"

#include "engine/anim/Animator.h"
#include "match/actors/Player.h"
#include "match/core/Instance.h"
#include "match/core/Utility.h"

PlayerStateMachineBase::PlayerStateMachineBase(std::string_view groupPath)
    : m_szHashPath(groupPath), m_nStateMachineHash(NameHash(groupPath)) {}

void PlayerStateMachineBase::Initialize(Match::Player& player) { m_Player = player; }

std::string PlayerStateMachineBase::GetHashPath(std::string_view szPath) const {
  std::string path;
  path.reserve(m_szHashPath.size() + 1 + szPath.size());
  path.append(m_szHashPath).append(".").append(szPath);
  return path;
}

int PlayerStateMachineBase::AddHash(std::string_view name) {
  int hash = NameHash(GetHashPath(name));
  // The first name registered under a hash stays, so adding the same state twice does no harm.
  dicState.try_emplace(hash, name);
  return hash;
}

PlayerStateMachineBase::States PlayerStateMachineBase::Named(std::initializer_list<std::string_view> names) {
  States states;
  for (std::string_view name : names) states.hashes.push_back(AddHash(name));
  return states;
}

std::string_view PlayerStateMachineBase::FindHash(int stateHash) const {
  auto found = dicState.find(stateHash);
  return found == dicState.end() ? std::string_view() : found->second;
}

void PlayerStateMachineBase::ShadowUpdateChecker() {
  if (m_Player) m_Player->isUseShadowUpdate = true;
}

bool PlayerStateMachineBase::isInMatch() const { return m_Player && Match::Instance::gameMgr; }

void PlayerStateMachineBase::MoveModel(Animator& animator) { animator.object().SetPosition(animator.rootPosition()); }

void PlayerStateMachineBase::MovePlayer(Animator& animator) {
  if (!m_Player) return MoveModel(animator);
  // The forced move leaves the player's `startPos` as it was, so an animation cannot shift his
  // starting place.
  if (animator.hasRootMotion()) m_Player->SetPosition(animator.rootPosition(), true);
}

void PlayerStateMachineBase::MovePlayerInside(Animator& animator) {
  if (!m_Player) return MoveModel(animator);
  if (animator.hasRootMotion()) Match::Utility::Move_PlayerPos_Check_Outside(animator.rootPosition(), *m_Player);
}

void PlayerStateMachineBase::TurnPlayer(Animator& animator) {
  if (m_Player && animator.hasRootMotion()) animator.object().SetRotation(animator.rootRotation());
}
