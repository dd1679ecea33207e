/// <summary>Events of the merge game and the pack framework; each is logged under its member's name.</summary>
public enum LogEvent
{
    game_open, purchase_action, package_show, level_enter, level_success, level_fail, level_exit, level_action, level_retry,
    level_second_chance, level_continue, all_action_click_reward, all_action_click_banner, all_action_show_inter,
    all_action_click_button, claim_gift_leagues, claim_gift_event_race, claim_tutorial_booster, claim_tutorial_ticket,
    claim_gift_battle_pass, claim_bonus_bank, claim_gift_level_challenge, claim_gift_chapter, use_bonus_time, unlock_slot,
    win_game, buy_pin, buy_rope, unlock_avatar, buy_rope_win, buy_heart, lose_heart, heart_restore, claim_daily_reward,
    claim_default_hammer, claim_hammer_fruit, build_chapter, claim, buy,
}
