public class ItemAvatarObjectSO : ItemObjectSO;
