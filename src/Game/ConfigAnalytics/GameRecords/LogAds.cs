/// <summary>Where a rewarded ad was watched.</summary>
public enum LogAds
{
    /// <summary>
    /// LogEventHub writes the member's name into the record as claim_by, so renaming one changes
    /// the reported value.
    /// </summary>
    level_second_chance, use_bonus_time, unlock_slot, buy_booster, open_game, loading, win_game, lose_game, profile, setting,
    back_to_menu, replay, win_game_x2, buy_pin, buy_rope, level_enter, unlock_avatar, buy_rope_end, buy_heart, free_ticket,
    daily_reward, lose_classic_x2,
}
