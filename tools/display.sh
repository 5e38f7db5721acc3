# For ./test and ./bench, which say what "fail" does: leaves in "screen" what gives a program a virtual display that is drawn
# by software, and installs what is missing for it where that is allowed.
screen=()
[ "$(uname)" = Linux ] || return 0

# The PATH of an ordinary user may lack ldconfig.
drawable() { command -v xvfb-run && command -v xdotool && PATH=$PATH:/usr/sbin:/sbin ldconfig -p | grep 'libGL\.so'; }

fetch() {
    local root= said i
    [ "$(id -u)" = 0 ] || root="sudo -n"
    command -v apt-get >/dev/null || return 1
    # Another program may hold the package manager, for some minutes at most.
    for i in {1..60}; do
        said=$($root env LC_ALL=C apt-get update -q 2>&1 && $root env LC_ALL=C DEBIAN_FRONTEND=noninteractive apt-get install -qy "$@" 2>&1) && return
        [[ $said == *"get lock"* ]] || return 1
        [ "$i" != 1 ] || echo "Waiting for the package manager, which another program holds." >&2
        sleep 5
    done
    return 1
}

if ! drawable >/dev/null; then
    packages="xvfb xauth xdotool libgl1 libgl1-mesa-dri libglx-mesa0"
    fetch $packages || fail "Please install a virtual display, xdotool and Mesa's software drawing (on Debian: apt install $packages)."
fi
screen=(xvfb-run -a -s "-screen 0 1280x1920x24 -noreset")
