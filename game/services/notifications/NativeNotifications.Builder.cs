/*
 * Collects the content and times of one reminder and hands it to the device. The setters change
 * the builder itself and return it, so calls can be chained; nothing leaves it before Build, which
 * needs a target time and draws an id if none was given. NotificationBuilder works on a Copy and
 * uses DeriveId, so that the same content is recognised at a later start.
 */
namespace Leaflock.Game;

public static partial class NativeNotifications
{
    /// <summary>One reminder. The plugin reads its fields by these names.</summary>
    public sealed class Builder
    {
        internal const string DefaultBackground = "kelmo_style_1";
        /// <summary>
        /// Derived ids run from 50 to 1499: DeriveId takes the first eight hex digits of the hash,
        /// and 000005dc, which is 1500, leaves 50 and gives 100. NoId lies outside, so HasId can
        /// tell it apart.
        /// </summary>
        private const int NoId = -1, FirstId = 50, IdCount = 1450;
        private const long DayMillis = 86_400_000;

        public int id = NoId;
        public string? title;
        public string? message;

        /// <summary>Milliseconds since 1970 in world time; 0 is none.</summary>
        public long targetTime;

        /// <summary>Milliseconds; 0 shows it once.</summary>
        public long repeatRate;
        public string intentInfo = "";
        public int sound = 1;
        public int visibleIcon = 1;
        public string url = "";
        public string backgroundName = DefaultBackground;
        public string smallIconName = "ic_notify_small_gamepad";
        public string styleName = "kelmo_notification_default";
        public bool isCustomNotification;

        public Builder() { }

        public Builder(string title, string message) : this(DrawId(), title, message, custom: false) { }

        public Builder(int id, string title, string message, bool custom)
        {
            this.id = id;
            this.title = title;
            this.message = message;
            isCustomNotification = custom;
        }

        internal bool HasId => id != NoId;

        /// <summary>
        /// Counts from this call, not from Build.
        /// </summary>
        public Builder DelayMillis(long ms) => With(targetTime = ToMillis(Device.UtcNow) + ms);

        public Builder DelaySeconds(long s) => DelayMillis(s * 1000);

        /// <summary>
        /// ToMillis gives it a zero offset, which would throw for a local time in zones away from
        /// UTC. A DateTime of unspecified kind is taken as local.
        /// </summary>
        public Builder TargetTime(DateTime time) => With(targetTime = ToMillis(time.ToUniversalTime()));

        /// <summary>That weekday when it next comes, a minute past the time. Today counts, even if the time is over.</summary>
        public Builder TargetTime(DayOfWeek day, int hours, int minutes)
        {
            DateTime start = Device.Now.Date.AddMinutes(1);
            // Adding 7 keeps the remainder from going negative. On a Wednesday, Friday gives (5 -
            // 3 + 7) % 7 = 2 days, Monday (1 - 3 + 7) % 7 = 5 and Wednesday 0; for 18:30 the
            // result is 18:31.
            return TargetTime(start.AddDays((day - start.DayOfWeek + 7) % 7).AddHours(hours).AddMinutes(minutes));
        }

        public Builder RepeatMillis(long ms) => With(repeatRate = ms);

        public Builder RepeatSeconds(long s) => RepeatMillis(s * 1000);

        public Builder RepeatDays(long days) => RepeatMillis(days * DayMillis);

        public Builder OpenIntent(string text) => With(intentInfo = text);

        public Builder Sound(bool on) => With(sound = on ? 1 : 0);

        public Builder OpenUrl(string text) => With(url = text);

        public Builder Background(string name) => With(backgroundName = name);

        public Builder VisibleIcon(bool on) => With(visibleIcon = on ? 1 : 0);

        public Builder StyleType(string name) => With(styleName = name);

        /// <summary>Styles once had numbers.</summary>
        public Builder StyleType(int number) => this;

        public Builder SmallIcon(string name) => With(smallIconName = name);

        /// <summary>Hands it to the device.</summary>
        public void Build()
        {
            if (targetTime == 0)
            {
                Log.Error("NativeNotifications: Unable to build a notification without target time.");
                return;
            }

            // The drawn id stays in the builder, so building it again uses the same one.
            if (!HasId)
                id = DrawId();
            instance.InitNotification(this);
            if (Device.State.IsDebugBuild)
                Log.Write($"Notification {id}: {title} / {message} at {targetTime}, every {repeatRate}, {styleName}, {backgroundName}, {smallIconName}, {visibleIcon}, {url}");
        }

        /// <summary>
        /// A shallow copy is enough: the fields are numbers, flags and strings, so changes to the
        /// copy don't reach the first one.
        /// </summary>
        internal Builder Copy() => (Builder)MemberwiseClone();

        /// <summary>The same content gets the same one at every start.</summary>
        internal void DeriveId(string content) =>
            id = FirstId + (int)(Convert.ToUInt32(Utils.Md5Sum(content)[..8], 16) % IdCount);

        private static int DrawId() => Dice.Range(FirstId, FirstId + IdCount);

        private static long ToMillis(DateTime utc) => new DateTimeOffset(utc, TimeSpan.Zero).ToUnixTimeMilliseconds();

        // Setters read as one line each: the value was just set.
        private Builder With<T>(T _) => this;
    }
}
